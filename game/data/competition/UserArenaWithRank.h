#pragma once

#include "game/data/competition/UserArena.h"

#include <cstdint>

// A UserArena with the place in the arena's ranking.
struct UserArenaWithRank : UserArena {
	std::int64_t ranking = 0;
	FIELDS_OVER(UserArena, UserArenaWithRank, ranking)
};
