#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A daily task that the game reports to its statistics once.
struct TDGADailyTask : CachObject {
	std::string name;
	bool sentComplete = false; // the report of its completion went out
	std::int64_t userId = 0;
	engine::DateTime createDate;
	FIELDS(TDGADailyTask, name, sentComplete, userId, createDate)
	ALL_SIGNED()

	static TDGADailyTask createTask(const std::string& name, std::int64_t userId);
};
