#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// How the player finished the last arena season, which earns a reward.
struct ArenaReward : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t index = 0;
	std::int64_t arenaRanking = 0;
	std::int64_t integral = 0; // points
	bool receiveReward = false;
	std::string createTime;
	std::string receiveTime;
	FIELDS(ArenaReward, id, userId, index, arenaRanking, integral, receiveReward, createTime, receiveTime)
	ALL_SIGNED()
};
