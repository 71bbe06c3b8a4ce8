#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One formation unlocked by the player.
struct UserFormation : CachObject {
	std::int64_t userId = 0;      // owner's user id
	std::int64_t formationId = 0; // id in the configuration table Formation
	FIELDS(UserFormation, userId, formationId)
	SIGNED(userId, formationId)
};
