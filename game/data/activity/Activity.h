#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A promotion or contest that runs for a limited time.
struct Activity : CachObject {
	static constexpr const char* RECHARGE_TYPE = "RECHARGE";
	static constexpr const char* UPGRADE_TYPE = "UPGRADE";
	static constexpr const char* VIP_DISCOUNT = "VIP_DISCOUNT";
	static constexpr const char* LEAD = "LEAD"; // a scout
	static constexpr const char* RANK = "RANK";
	static constexpr const char* ARENA = "ARENA";
	static constexpr const char* DAILY_RECHARGE = "DAILY_RECHARGE";
	static constexpr const char* EQUIPMENT = "EQUIPMENT"; // signing in for equipment
	static constexpr const char* CONSUME = "CONSUME";

	std::int64_t id = 0;
	std::string name;
	std::string typeName;
	engine::DateTime startDateTime; // both inclusive
	engine::DateTime endDateTime;
	FIELDS_APART(Activity)
	ALL_SIGNED()

	bool isDailyType() const { return typeName == DAILY_RECHARGE; }
};
