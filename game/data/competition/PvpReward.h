#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The reward for a range of grades or places in one of the competitions between players.
struct PvpReward : CachObject {
	static constexpr const char* RANK_TYPE = "RANK";
	static constexpr const char* ARENA_TYPE = "ARENA";
	static constexpr const char* ENDLESS_TYPE = "ENDLESS";

	std::int64_t id = 0;
	std::string type;
	std::int64_t rewardId = 0;
	// The first and the last grade or place.
	std::int64_t beginRank = 0;
	std::int64_t endRank = 0;
	FIELDS(PvpReward, id, type, rewardId, beginRank, endRank)
	ALL_SIGNED()
};
