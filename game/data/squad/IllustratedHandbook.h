#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One card collected by the player.
struct IllustratedHandbook : CachObject {
	std::int64_t id = 0;               // the row's id, assigned by the server
	std::int64_t footballerCardId = 0; // the collected card (FootballerCard id)
	FIELDS(IllustratedHandbook, id, footballerCardId)
	SIGNED(id, footballerCardId)
};
