#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The player's reward for the last arena season.
struct ArenaReward : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t index = 0;
	std::int64_t arenaRanking = 0; // the player's final ranking of the last season
	std::int64_t integral = 0;     // the player's final points of the last season
	bool receiveReward = false;    // the reward has been received
	std::string createTime;
	std::string receiveTime;
	FIELDS(ArenaReward, id, userId, index, arenaRanking, integral, receiveReward, createTime, receiveTime)
	ALL_SIGNED()
};
