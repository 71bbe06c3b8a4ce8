#pragma once

#include "game/data/competition/UserArena.h"

#include <cstdint>

// Base UserArena plus ranking (64-bit integer, the player's arena ranking).
struct UserArenaWithRank : UserArena {
	std::int64_t ranking = 0; // the player's arena ranking
	FIELDS_OVER(UserArena, UserArenaWithRank, ranking)
};
