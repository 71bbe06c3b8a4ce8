#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One daily task.
struct DailyTask : CachObject {
	std::int64_t id = 0;
	std::int32_t taskType = 0;      // task kind
	std::string name;               // message key of the task's name
	std::string des;                // message key of the task's description
	std::int32_t achieveTarget = 0; // count at which the task is complete
	std::string viewName;
	FIELDS(DailyTask, id, taskType, name, des, achieveTarget, viewName)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(des); }
};
