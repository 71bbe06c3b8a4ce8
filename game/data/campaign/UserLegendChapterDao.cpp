#include "game/data/campaign/UserLegendChapterDao.h"

TABLE(UserLegendChapter, .group = TableGroup::User, .key = "legendChapterId", .changes = {Add, Update})

namespace {

const std::string REACHED =
	"select c.*, uc.score as score, uc.reward1Received as reward1Received, uc.reward2Received as reward2Received, "
	"uc.reward3Received as reward3Received from UserLegendChapter uc left join LegendChapter c on "
	"uc.legendChapterId=c.id";

std::optional<LegendChapterView> fromTheEnd(int place) {
	return BaseDao::getCachObjectWithoutValidate<LegendChapterView>(
		REACHED + " order by c.chapterIndex desc limit 1 offset ?", place);
}

} // namespace

std::optional<LegendChapterView> UserLegendChapterDao::getLastUserChapter() const {
	return fromTheEnd(0);
}

std::optional<LegendChapterView> UserLegendChapterDao::getOldLastUserChapter() const {
	const std::optional<LegendChapterView> old = fromTheEnd(1);
	return old ? old : getLastUserChapter();
}

std::optional<LegendChapterView> UserLegendChapterDao::getByChapterId(std::int64_t chapterId) const {
	return getCachObjectWithoutValidate<LegendChapterView>(REACHED + " where uc.legendChapterId=?", chapterId);
}

std::optional<UserLegendChapter> UserLegendChapterDao::getUserLegendChapterByUserIdAndCahpterId(
	std::int64_t chapterId) const {
	return getCachObjectWithoutValidate<UserLegendChapter>(
		"select * from UserLegendChapter where legendChapterId=?", chapterId);
}
