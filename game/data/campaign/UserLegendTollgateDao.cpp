#include "game/data/campaign/UserLegendTollgateDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserLegendTollgate, .group = TableGroup::User, .key = "legendTollgateId")
ACCESS_OBJECT(UserLegendTollgateDao, userLegendTollgateDao)

std::optional<LegendTollgateView> UserLegendTollgateDao::getLastLegendTollgate() const {
	return getCachObjectWithoutValidate<LegendTollgateView>(
		"select t.*,(ut.legendTollgateId is null) as locked,ut.score as score from UserLegendTollgate ut left join "
		"LegendTollgate t on ut.legendTollgateId = t.id where type=? order by t.chapterId desc, t.tollgateIndex desc "
		"limit 1",
		"PVE_NORMAL");
}

std::optional<LegendTollgateView> UserLegendTollgateDao::getTollgateViewById(std::int64_t tollgateId) const {
	return getCachObjectWithoutValidate<LegendTollgateView>(
		"select t.*,(ut.legendTollgateId is null) as locked,ut.score as score from (select * from UserLegendTollgate "
		"where legendTollgateId=?) ut left join LegendTollgate t on ut.legendTollgateId = t.id",
		tollgateId);
}

std::optional<UserLegendTollgate> UserLegendTollgateDao::getByTollgateId(std::int64_t tollgateId) const {
	return getCachObject<UserLegendTollgate>("select * from UserLegendTollgate where legendTollgateId=?", tollgateId);
}

std::vector<UserLegendTollgate> UserLegendTollgateDao::listEliteTollgates() const {
	return queryCachObject<UserLegendTollgate>(
		"select t.* from (select * from UserLegendTollgate) t left join LegendTollgate lt on t.legendTollgateId=lt.id "
		"where lt.type=? order by t.legendTollgateId asc",
		"PVE_ELITE");
}

bool UserLegendTollgateDao::checkUnlockEliteTollgate() const {
	return !queryCachObject<UserLegendTollgate>(
		"select * from UserLegendTollgate where legendTollgateId=50205 and score=3")
				.empty();
}
