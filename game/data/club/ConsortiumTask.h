#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One kind of consortium task.
struct ConsortiumTask : CachObject {
	std::int64_t id = 0;
	std::int32_t taskType = 0;    // task kind, 1 to 27 (named values below)
	std::string taskName;         // message key of the name
	std::string taskDesc;         // message key of the description, used for every kind but 8 to 11
	std::int32_t taskQuality = 0; // quality grade of the task
	std::int32_t taskTarget = 0;  // count to reach
	std::int64_t linkId = 0;
	std::int32_t gongxian = 0; // contribution points earned by the task
	FIELDS(ConsortiumTask, id, taskType, taskName, taskDesc, taskQuality, taskTarget, linkId, gongxian)
	ALL_SIGNED()

	std::string localizedTaskName() const { return localized(taskName); }
	std::string localizedTaskDesc() const { return localized(taskDesc); }
};
