#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// What the scout of an activity can bring.
struct ActivityDetails4Lead : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int64_t qiutanRewardId = 0;
	std::int32_t baseProbability = 0;
	std::int32_t increaseProbability = 0;
	std::string desc; // as shown
	FIELDS(ActivityDetails4Lead, id, activityId, qiutanRewardId, baseProbability, increaseProbability, desc)
	ALL_SIGNED()
};
