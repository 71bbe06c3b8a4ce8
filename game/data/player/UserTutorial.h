#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One tutorial of the player and whether it is finished.
struct UserTutorial : CachObject {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int32_t tutorialType = 0; // which tutorial
	std::int32_t mainType = 0;     // 0 ordered common tutorial, 1 match tutorial, 2 unordered common tutorial
	bool finished = false;         // the tutorial is done
	FIELDS(UserTutorial, id, userId, tutorialType, mainType, finished)
	SIGNED(id, userId, tutorialType, mainType, finished)
};
