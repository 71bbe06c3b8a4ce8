#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <optional>
#include <string>

// One step of a price ladder: what the n-th repeated purchase of a day costs.
struct BuyTimesCost : CachObject {
	static constexpr const char* ARENA_TYPE = "ARENA_CHALLENGE";
	static constexpr const char* ENDLESS_TYPE = "ENDLESS_CONTINUE"; // after a lost match
	static constexpr const char* TRAIN_TYPE = "TRAIN";
	static constexpr const char* TIWU = "TIWU"; // a meditation of devil training
	static constexpr const char* DEVIL_TRAIN = "DEVIL_TRAIN";
	static constexpr const char* DEVIL_FILTER = "DEVIL_FILTER";
	static constexpr const char* CONSORTIUM_TASK = "CONSORTIUM_TASK";
	static constexpr const char* BUY_TRAINER = "BUY_TRAINER";       // a footballer of the cash shop
	static constexpr const char* REFRESH_QIUTAN = "REFRESH_QIUTAN"; // new scouts

	std::int64_t id = 0;
	std::int32_t time = 0; // from this purchase of the day on
	std::int32_t price = 0;
	std::string type;
	FIELDS(BuyTimesCost, id, time, price, type)
	ALL_SIGNED()

	// None for props and tollgates that have no ladder.
	static std::optional<std::string> getBuyTimesCostTypeByPropType(const std::string& propType);
	static std::optional<std::string> getBuyTimesCostTypeByTollgateType(const std::string& tollgateType);
};
