#include "game/data/campaign/UserLegendTollgateDao.h"

FIELDS_OF(UserLegendTollgate, legendTollgateId, score, starLevel, canSweep, todayPlayTimes, todayBuyedTimes, enabled)

TABLE(UserLegendTollgate, .group = TableGroup::User, .key = "legendTollgateId", .changes = {Add, Update})

std::optional<UserLegendTollgate> UserLegendTollgateDao::getByTollgateId(std::int64_t tollgateId) const {
	return getCachObject<UserLegendTollgate>("select * from UserLegendTollgate where legendTollgateId=?", tollgateId);
}

std::optional<LegendTollgateView> UserLegendTollgateDao::getTollgateViewById(std::int64_t tollgateId) const {
	return getCachObjectWithoutValidate<LegendTollgateView>("select t.*, ut.score as score from UserLegendTollgate ut "
															"left join LegendTollgate t on ut.legendTollgateId=t.id "
															"where ut.legendTollgateId=?",
		tollgateId);
}

std::optional<LegendTollgateView> UserLegendTollgateDao::getLastLegendTollgate() const {
	return getCachObjectWithoutValidate<LegendTollgateView>(
		"select t.*, ut.score as score from UserLegendTollgate ut left join LegendTollgate t on "
		"ut.legendTollgateId=t.id "
		"where t.type=? order by t.chapterId desc, t.tollgateIndex desc limit 1",
		LegendTollgate::TYPE_PVE_NORMAL);
}

std::optional<UserLegendTollgate> UserLegendTollgateDao::getNextLegendTollgate(std::int64_t legendTolltageId) const {
	return getCachObjectWithoutValidate<UserLegendTollgate>(
		"select t.* from UserLegendTollgate t left join LegendTollgate lt on t.legendTollgateId=lt.id "
		"where t.legendTollgateId>? and lt.type=? order by t.legendTollgateId asc limit 1",
		legendTolltageId, LegendTollgate::TYPE_PVE_NORMAL);
}

std::vector<UserLegendTollgate> UserLegendTollgateDao::listEliteTollgates() const {
	return queryCachObject<UserLegendTollgate>(
		"select t.* from UserLegendTollgate t left join LegendTollgate lt on t.legendTollgateId=lt.id "
		"where lt.type=? order by t.legendTollgateId asc",
		LegendTollgate::TYPE_PVE_ELITE);
}

bool UserLegendTollgateDao::checkUnlockEliteTollgate() const {
	constexpr std::int64_t key = 50205;
	const std::optional<UserLegendTollgate> tollgate = getByTollgateId(key);
	return tollgate && tollgate->isWon();
}

std::int32_t UserLegendTollgateDao::getLatestEnabledEliteTollgateIndex(std::int64_t tollgateId) const {
	return scalar("select count(*) from LegendTollgate t, UserLegendTollgate ut "
				  "where t.id=ut.legendTollgateId and t.type=? and ut.enabled=1 and (?=0 or t.id<=?)",
		LegendTollgate::TYPE_PVE_ELITE, tollgateId, tollgateId);
}
