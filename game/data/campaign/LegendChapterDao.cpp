#include "game/data/campaign/LegendChapterDao.h"

#include "game/data/database/DaoManager.h"

TABLE(LegendChapter, .group = TableGroup::GameData, .indexes = {"id"})
ACCESS_OBJECT(LegendChapterDao, legendChapterDao)

std::vector<LegendChapterView> LegendChapterDao::listAllChaptersByType(const std::string& type) const {
	return queryCachObjectWithoutValidate<LegendChapterView>(
		"select c.*,(uc.legendChapterId is null) as locked,uc.score as score,uc.reward1Received as "
		"reward1Received,uc.reward2Received as reward2Received,uc.reward3Received as reward3Received from "
		"LegendChapter c left join UserLegendChapter uc on c.id = uc.legendChapterId where c.type=? order by "
		"c.chapterIndex",
		type);
}

std::optional<LegendChapter> LegendChapterDao::getById(std::int64_t id) const {
	return getCachObject<LegendChapter>("select * from LegendChapter where id=?", id);
}
