#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/task/Achievement.h"

#include <cstdint>
#include <optional>
#include <string>

// The player's progress in an achievement.
struct UserAchievement : CachObject {
	std::int64_t id = 0;
	std::int64_t achievementId = 0;
	std::int64_t finished = 0; // the count
	std::string status;        // "DOING", "COMPLETED" or "RECEIVED"
	FIELDS_APART(UserAchievement)
	ALL_SIGNED()

	std::optional<Achievement> achievement; // attached by the screen
};
