#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A card that the player has ever had.
struct IllustratedHandbook : CachObject {
	std::int64_t id = 0;
	std::int64_t footballerCardId = 0;
	FIELDS(IllustratedHandbook, id, footballerCardId)
	ALL_SIGNED()
};
