#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A task that the sponsors set.
struct ConsortiumTask : CachObject {
	static constexpr std::int32_t REFRESH_TASK_PRICE = 15;
	enum TaskType : std::int32_t {
		TASK_TYPE_1 = 1,
		TASK_TYPE_2,
		TASK_TYPE_3,
		TASK_TYPE_4,
		TASK_TYPE_5,
		TASK_TYPE_6,
		TASK_TYPE_7,
		TASK_TYPE_8,
		TASK_TYPE_9,
		TASK_TYPE_10,
		TASK_TYPE_11,
		TASK_TYPE_12,
		TASK_TYPE_13,
		TASK_TYPE_14,
		TASK_TYPE_15,
		TASK_TYPE_16,
		TASK_TYPE_17,
		TASK_TYPE_18,
		TASK_TYPE_19,
		TASK_TYPE_20,
		TASK_TYPE_21,
		TASK_TYPE_22,
		TASK_TYPE_23,
		TASK_TYPE_24,
		TASK_TYPE_25,
		TASK_TYPE_26,
		TASK_TYPE_27
	};

	std::int64_t id = 0;
	std::int32_t taskType = 0;
	std::string taskName; // message keys
	std::string taskDesc;
	std::int32_t taskQuality = 0;
	std::int32_t taskTarget = 0;
	std::int64_t linkId = 0;
	std::int32_t gongxian = 0; // the sponsor credit it earns
	FIELDS(ConsortiumTask, id, taskType, taskName, taskDesc, taskQuality, taskTarget, linkId, gongxian)
	ALL_SIGNED()

	std::string localizedTaskName() const { return localized(taskName); }
	std::string localizedTaskDesc() const { return localized(taskDesc); }
};
