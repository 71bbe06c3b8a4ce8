#include "game/data/player/User.h"

#include "engine/core/Text.h"

#include <algorithm>

FIELDS_OF(User, id, gameCoin, cashCoin, spirit, soul, gongxian, will, popu, exp, level, version, gameDataVersion,
	rewardVersion, activityVersion, newsVersion, pvePower, pvpPower, teamName, icon, iconBg, formationId, packageSize,
	extraPackageSizeBuyTimes, canPrimaryRecruit, canMiddleRecruit, canSeniorRecruit, increasePvePowerTime,
	increasePvpPowerTime, nextPrimarySecond, nextMiddleSecond, nextSeniorSecond, todayTrainedCount, todayBuyTrainCount,
	totalFightCapacity, honorPoint, businessLevel, fanActivityCountToday, fanLevel, fanExp, hasReceiveConsortiumReward,
	rechargeCount, vipLevel, synthetizeValue, friendUpdate, receiveFirstRechargeReward, loginDays, loginRewardReceive,
	platform, signedToday, todayConsortiumTaskBuyTimes, todayRefreshQiutanTimes, singleSeniorRecruitTimes,
	todayDevilTrainCount, todayTiwuCount, todayDevilTrainContinueCount, todayBuyTiwuCount, buyedFund, piantou,
	activities)

namespace {

constexpr double millisecondsPerPoint = 300 * 1000;

double untilFull(std::int64_t power, std::int64_t maximum) {
	return static_cast<double>(std::max<std::int64_t>(maximum - power, 0)) * millisecondsPerPoint;
}

} // namespace

double User::estimateFullPvePowerMills() const {
	return untilFull(pvePower, MAX_PVE_POWER);
}

double User::estimateFullPvPPowerMills() const {
	return untilFull(pvpPower, MAX_PVP_POWER);
}

bool User::isShowSevenDayLoginReward() const {
	return engine::contains(loginRewardReceive, LOGIN_REWARD_UNRECEIVED_STRING);
}

bool User::isSomeLoginDaysRewardsFinishedButUnreceived() const {
	const std::vector<std::string> days =
		engine::split(loginRewardReceive, std::string(1, LOGIN_REWARD_RECEIVE_SEPERATOR));
	const auto reached = std::clamp<std::int64_t>(loginDays, 0, static_cast<std::int64_t>(days.size()));
	return std::find(days.begin(), days.begin() + reached, LOGIN_REWARD_UNRECEIVED_STRING) != days.begin() + reached;
}
