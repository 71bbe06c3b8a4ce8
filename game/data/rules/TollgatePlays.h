#pragma once

#include "game/data/campaign/LegendTollgate.h"
#include "game/data/campaign/UserLegendTollgate.h"
#include "game/data/config/GameData.h"
#include "game/data/player/VipConfig.h"

#include <cstdint>

// How often a tollgate can be played today. Those of the chapters have no limit.
struct TollgatePlays {
	bool limited = false;
	std::int32_t total = 0; // today's, including those bought
	std::int32_t remaining = 0;
	std::int32_t purchasable = 0;

	TollgatePlays(
		const LegendTollgate& tollgate, const UserLegendTollgate& reached, const GameData& data, const VipConfig& vip) {
		const std::int32_t free = tollgate.type == LegendTollgate::TYPE_PVE_ELITE ? data.pveEliteFreeDayTimes
			: tollgate.type == LegendTollgate::TYPE_PVE_GOLD                      ? data.pveGoldFreeDayTimes
			: tollgate.type == LegendTollgate::TYPE_PVE_EXP                       ? data.pveExpFreeDayTimes
																				  : -1;
		limited = free >= 0;
		if (!limited) return;
		total = reached.todayBuyedTimes + free;
		remaining = total - reached.todayPlayTimes;
		purchasable = vip.getMaxBuyCountByTollgateType(tollgate.type) - reached.todayBuyedTimes;
	}

	bool ranOut() const { return limited && remaining <= 0; }
};
