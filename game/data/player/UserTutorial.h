#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One tutorial, and whether the player has been through it.
struct UserTutorial : CachObject {
	static constexpr std::int32_t FOREIGN_AID_TYPE = 25; // choosing a footballer on loan
	static constexpr std::int32_t DURING_MATCH = 1;      // a main type

	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int32_t tutorialType = 0; // which one; ordered ones run from the lowest up
	std::int32_t mainType = 0;     // 0 in order, 1 during a match, 2 whenever the occasion arises
	bool finished = false;
	FIELDS(UserTutorial, id, userId, tutorialType, mainType, finished)
	ALL_SIGNED()
};
