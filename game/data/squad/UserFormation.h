#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A formation that the player has unlocked.
struct UserFormation : CachObject {
	std::int64_t userId = 0;
	std::int64_t formationId = 0;
	FIELDS(UserFormation, userId, formationId)
	ALL_SIGNED()
};
