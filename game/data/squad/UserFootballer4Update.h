#pragma once

#include "engine/core/Numbers.h"
#include "game/data/squad/UserFootballerWithCard.h"

// An owned footballer in the list of those that can be fed to another.
struct UserFootballer4Update : UserFootballerWithCard {
	bool selected = false; // chosen on the screen
	FIELDS_OVER(UserFootballerWithCard, UserFootballer4Update)

	// The upgrade screen counts in single precision.
	std::int64_t getEatenExp() const {
		return engine::roundNearest<std::int64_t>(static_cast<float>(totalExp) * 0.5f + static_cast<float>(baseExp));
	}
};
