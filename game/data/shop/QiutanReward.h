#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A reward that a scout can deliver.
struct QiutanReward : CachObject {
	std::int64_t id = 0;
	std::int64_t rewardId = 0; // the reward (Reward table) whose details the scout screens show
	std::int32_t soul = 0;     // soul points of the reward
	FIELDS(QiutanReward, id, rewardId, soul)
	ALL_SIGNED()
};
