#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/VipConfig.h"

#include <cstdint>
#include <optional>

class VipConfigDao : public TableDao<VipConfig> {
public:
	std::optional<VipConfig> getByLevel(std::int32_t level) const;
	// The level after that one; the same one if it is the highest.
	std::optional<VipConfig> nextLevel(std::int32_t currentLevel) const;

	// Each of these finds the lowest level with some privilege.
	std::optional<VipConfig> getBySignDay(std::int32_t signDays) const; // that day of sign-ins pays double
	std::optional<VipConfig> limitByFriendsMultiPraise() const { return lowestWith("friendsMultiPraise"); }
	std::optional<VipConfig> limitByFriendsMultiThanks() const { return lowestWith("friendsMultiThanks"); }
	std::optional<VipConfig> limitByCanBuySweep() const { return lowestWith("canBuySweep"); }
	std::optional<VipConfig> limitByOpenAllFormations() const { return lowestWith("openAllFormation"); }
	std::optional<VipConfig> limitByMiddleAuctionNoWait() const { return lowestWith("middleAuctionNoWait"); }
	std::optional<VipConfig> limitByHighAuctionNoWait() const { return lowestWith("highAuctionNoWait"); }
	std::optional<VipConfig> limitByOpenHighFans() const { return lowestWith("openHighFans"); }
	std::optional<VipConfig> limitByOpenMiddleLab() const { return lowestWith("openMiddleLab"); }
	std::optional<VipConfig> limitByOpenHighLab() const { return lowestWith("openHighLab"); }
	std::optional<VipConfig> limitByOpenBuyFund() const { return lowestWith("openBuyFund"); }
	std::optional<VipConfig> limitByCanDevilTrainFilter() const { return lowestWith("canDevilTrainFilter"); }

private:
	static std::optional<VipConfig> lowestWith(const std::string& column);
};
ACCESS(VipConfigDao, vipConfigDao)
