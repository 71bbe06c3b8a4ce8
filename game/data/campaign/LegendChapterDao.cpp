#include "game/data/campaign/LegendChapterDao.h"

FIELDS_OF(LegendChapter, id, name, desc, chapterIndex, type, x, y, image, reward1, reward2, reward3)

TABLE(LegendChapter, .group = TableGroup::GameData, .key = "id")

namespace {

std::vector<LegendChapterView> chapters(const std::string& type, const std::string& condition) {
	return BaseDao::queryCachObjectWithoutValidate<LegendChapterView>(
		"select c.*, uc.legendChapterId is null as locked, uc.score as score, uc.reward1Received as reward1Received, "
		"uc.reward2Received as reward2Received, uc.reward3Received as reward3Received "
		"from LegendChapter c left join UserLegendChapter uc on c.id=uc.legendChapterId where c.type=?" +
			condition + " order by c.chapterIndex",
		type);
}

} // namespace

std::vector<LegendChapterView> LegendChapterDao::listAllChaptersByType(const std::string& type) const {
	return chapters(type, "");
}

std::vector<LegendChapterView> LegendChapterDao::listAllUnlockedChaptersByType(const std::string& type) const {
	return chapters(type, " and uc.legendChapterId is not null");
}

std::optional<LegendChapter> LegendChapterDao::getById(std::int64_t id) const {
	return getCachObject<LegendChapter>("select * from LegendChapter where id=?", id);
}
