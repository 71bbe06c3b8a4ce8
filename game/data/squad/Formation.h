#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One formation.
struct Formation : CachObject {
	std::int32_t id = 0;          // formation identifier
	std::string name;             // the shape as defenders "-" midfielders "-" forwards, for example "4-4-2"
	std::string desc;             // stored only
	std::int32_t bodyAdd = 0;     // physical power bonus in percent
	std::int32_t skillAdd = 0;    // technique bonus in percent
	std::int32_t powerAdd = 0;    // strength bonus in percent
	std::int32_t speedAdd = 0;    // agility bonus in percent
	std::int32_t defenseAdd = 0;  // defence bonus in percent
	std::int32_t saveAdd = 0;     // fighting bonus in percent (the match uses fighting as the save ability)
	std::int32_t unlockLevel = 0; // team level at which the formation unlocks
	FIELDS(Formation, id, name, desc, bodyAdd, skillAdd, powerAdd, speedAdd, defenseAdd, saveAdd, unlockLevel)
	ALL_SIGNED()
};
