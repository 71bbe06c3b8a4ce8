#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The scout reward offered by a lead activity.
struct ActivityDetails4Lead : CachObject {
	std::int64_t id = 0;
	std::int64_t activityId = 0;
	std::int64_t qiutanRewardId = 0;      // the QiutanReward row whose reward the lead screen shows
	std::int32_t baseProbability = 0;     // base chance
	std::int32_t increaseProbability = 0; // chance increase
	std::string desc;                     // description, shown as stored (not a message key)
	FIELDS(ActivityDetails4Lead, id, activityId, qiutanRewardId, baseProbability, increaseProbability, desc)
	ALL_SIGNED()
};
