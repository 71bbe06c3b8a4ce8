#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// One footballer card of a bond, with whether the player owns it and fields it.
struct UserFootballer4Yuanfen {
	std::int64_t footballerId = 0; // card id (FootballerCard id)
	std::string footballerName;    // the card's name key
	std::string position;          // the card's position ("GK", "DF", "MF", "FW")
	bool owned = false;            // the player owns at least one copy
	bool active = false;           // a copy of the card is in the starting lineup
	FIELDS(UserFootballer4Yuanfen, footballerId, footballerName, position, owned, active)
};
