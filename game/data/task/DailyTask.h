#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A task for every day.
struct DailyTask : CachObject {
	std::int64_t id = 0;
	std::int32_t taskType = 0;
	std::string name; // message keys
	std::string des;
	std::int32_t achieveTarget = 0; // how often it has to be done
	std::string viewName;           // the screen where it can be done
	FIELDS(DailyTask, id, taskType, name, des, achieveTarget, viewName)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(des); }
};
