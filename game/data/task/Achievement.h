#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One achievement.
struct Achievement : CachObject {
	std::int64_t id = 0;
	std::int64_t mainTypeId = 0;        // the AchievementType row
	std::int32_t achievementType = 0;   // kind of the achievement's measure
	std::string name;                   // message key of the name
	std::string desc;                   // message key of the description
	std::int32_t orderIndex = 0;        // order within a category
	std::int64_t achievementTarget = 0; // value at which the achievement is complete
	std::int64_t rewardId = 0;          // the reward (Reward table)
	FIELDS(Achievement, id, mainTypeId, achievementType, name, desc, orderIndex, achievementTarget, rewardId)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
};
