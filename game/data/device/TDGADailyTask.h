#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Marks of the daily tasks reported to the analytics service, per player.
struct TDGADailyTask : CachObject {
	std::string name;          // task name
	bool sentComplete = false; // completion already reported
	std::int64_t userId = 0;
	engine::DateTime createDate; // when the mark was made
	FIELDS(TDGADailyTask, name, sentComplete, userId, createDate)
	SIGNED(name, sentComplete, userId, createDate)
};
