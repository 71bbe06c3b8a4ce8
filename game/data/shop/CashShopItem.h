#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An article of the cash shop.
struct CashShopItem : CachObject {
	static constexpr const char* TYPE_PROP = "PROP";
	static constexpr const char* TYPE_FOOTBALLER = "FOOTBALLER";
	static constexpr const char* LIMIT_BUY_TYPE_VIP_LEVEL = "VIP_LEVEL";
	static constexpr const char* LIMIT_BUY_TYPE_PER_DAY = "PER_DAY";
	static constexpr const char* LIMIT_BUY_TYPE_TOTAL = "TOTAL";
	static constexpr const char* COST_TYPE_GOLD = "GOLD";
	static constexpr const char* COST_TYPE_CASH = "CASH";

	std::int64_t id = 0;
	std::int64_t linkId = 0; // the Prop or the FootballerCard
	std::string type;
	std::int32_t defaultPrice = 0;
	bool priceChange = false; // each purchase of a day costs more than the one before
	std::string costType;
	std::string limitBuyType;
	std::int32_t limitBuyCount = 0; // 0 for no limit
	FIELDS(CashShopItem, id, linkId, type, defaultPrice, priceChange, costType, limitBuyType, limitBuyCount)
	ALL_SIGNED()

	bool isProp() const { return type == TYPE_PROP; }
	bool isFootballer() const { return type == TYPE_FOOTBALLER; }
	bool isGoldCostType() const { return costType == COST_TYPE_GOLD; }
	bool isVipLimitType() const { return limitBuyType == LIMIT_BUY_TYPE_VIP_LEVEL; }
	bool isPerdayLimitType() const { return limitBuyType == LIMIT_BUY_TYPE_PER_DAY && limitBuyCount > 0; }
	bool isTotalLimitType() const { return limitBuyType == LIMIT_BUY_TYPE_TOTAL && limitBuyCount > 0; }
	std::string getBuyTimesCostType() const; // its price ladder, empty for none
	std::string getItemName() const;
};
