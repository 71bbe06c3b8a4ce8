#include "game/data/campaign/UserLegendChapterDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserLegendChapter, .group = TableGroup::User, .key = "legendChapterId")
ACCESS_OBJECT(UserLegendChapterDao, userLegendChapterDao)

std::optional<LegendChapterView> UserLegendChapterDao::getLastUserChapter() const {
	return getCachObjectWithoutValidate<LegendChapterView>(
		"select c.*,(uc.legendChapterId is null) as locked,uc.score as score,uc.reward1Received as "
		"reward1Received,uc.reward2Received as reward2Received,uc.reward3Received as reward3Received from "
		"UserLegendChapter uc left join LegendChapter c on uc.legendChapterId = c.id order by c.chapterIndex desc "
		"limit 1");
}

std::optional<LegendChapterView> UserLegendChapterDao::getByChapterId(std::int64_t chapterId) const {
	return getCachObjectWithoutValidate<LegendChapterView>(
		"select lc.*,(t.legendChapterId is null) as locked, t.score as score,t.reward1Received as "
		"reward1Received,t.reward2Received as reward2Received,t.reward3Received as reward3Received from (select * from "
		"UserLegendChapter where legendChapterId=?) t left join LegendChapter lc on t.legendChapterId = lc.id",
		chapterId);
}

std::optional<UserLegendChapter> UserLegendChapterDao::getUserLegendChapterByUserIdAndCahpterId(
	std::int64_t chapterId) const {
	return getCachObjectWithoutValidate<UserLegendChapter>(
		"select * from UserLegendChapter where legendChapterId=?", chapterId);
}
