#include "game/data/player/VipConfigDao.h"

FIELDS_OF(VipConfig, level, needCash, desc, pvePowerBuy, pvpPowerBuy, pveEliteBuy, pveCoinBuy, pveExpBuy, trainTimes,
	pveEndlessTimes, propCoinBuy, pvpArenaTimes, pvpArenaBuyTimes, friendsMultiPraise, friendsMultiThanks,
	propSweepNumber, middleAuctionAddition, highAuctionAddition, rewardPrice, rewardId, signDay1Double, signDay2Double,
	signDay3Double, signDay4Double, signDay5Double, signDay6Double, signDay7Double, tiwuMaxTimes,
	devilTrainContiuneTimes, consortiumTaskBuyTimes, buyTrainerTimes, refreshQiutan, canDevilTrainFilter, canBuySweep,
	openAllFormation, endlessChallengeTimes, endlessCashSweepLevel, endlessCoinSweepLevel, endlessSkipTimes,
	middleAuctionNoWait, highAuctionNoWait, openHighFans, openMiddleLab, openHighLab, openBuyFund)

TABLE(VipConfig, .group = TableGroup::GameData, .indexes = {"level"})

std::int32_t VipConfig::getPropBuyCountByType(const std::string& type) const {
	if (type == "GOLD") return propCoinBuy;
	if (type == "HUIFU_PVE") return pvePowerBuy;
	if (type == "HUIFU_PVP") return pvpPowerBuy;
	return DEFAULT_PROP_TYPE_COUNT;
}

std::int32_t VipConfig::getMaxBuyCountByTollgateType(const std::string& tollgateType) const {
	if (tollgateType == "PVE_ELITE") return pveEliteBuy;
	if (tollgateType == "PVE_GOLD") return pveCoinBuy;
	if (tollgateType == "PVE_EXP") return pveExpBuy;
	return 0;
}

std::optional<VipConfig> VipConfigDao::getByLevel(std::int32_t level) const {
	return getCachObject<VipConfig>("select * from VipConfig where level=?", level);
}

std::optional<VipConfig> VipConfigDao::nextLevel(std::int32_t currentLevel) const {
	return getCachObject<VipConfig>(
		"select t.* from (select * from VipConfig where level>=? order by level asc limit 2) t "
		"order by t.level desc limit 1",
		currentLevel);
}

std::optional<VipConfig> VipConfigDao::getBySignDay(std::int32_t signDays) const {
	if (signDays < 1 || signDays > 7) return std::nullopt;
	return lowestWith("signDay" + std::to_string(signDays) + "Double");
}

std::optional<VipConfig> VipConfigDao::lowestWith(const std::string& column) {
	return getCachObject<VipConfig>("select * from VipConfig where " + column + "=1 order by level asc limit 1");
}
