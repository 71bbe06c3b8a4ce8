#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A card that belongs to a bond.
struct UserFootballer4Yuanfen {
	std::int64_t footballerId = 0; // the FootballerCard
	std::string footballerName;    // message key
	std::string position;          // "GK", "DF", "MF" or "FW"
	bool owned = false;
	bool active = false; // in the starting line-up
	FIELDS(UserFootballer4Yuanfen, footballerId, footballerName, position, owned, active)

	std::string localizedFootballerName() const { return CachObject::localized(footballerName); }
};
