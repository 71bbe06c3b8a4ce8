#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// : rewards collected on one endless floor (endless home, sweep and floor-reward replies).
struct EndlessTollgateReward {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t endlessTollgateId = 0; // the floor (configuration table EndlessTollgate)
	std::int64_t rewardId = 0;          // reward of the floor (configuration table Reward)
	std::int32_t passTimes = 0;         // times the floor was passed
	std::int32_t receiveTimes = 0;      // times its reward was received
	FIELDS(EndlessTollgateReward, id, userId, endlessTollgateId, rewardId, passTimes, receiveTimes)
};
