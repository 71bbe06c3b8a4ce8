#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <string>
#include <vector>

// Something to be proud of, with its reward.
struct Achievement : CachObject {
	std::int64_t id = 0;
	std::int64_t mainTypeId = 0;      // its AchievementType
	std::int32_t achievementType = 0; // what is counted
	std::string name;                 // message keys
	std::string desc;
	std::int32_t orderIndex = 0;        // its place in the group
	std::int64_t achievementTarget = 0; // the count it takes
	std::int64_t rewardId = 0;
	FIELDS_APART(Achievement)
	ALL_SIGNED()

	std::vector<RewardDetail> rewardDetails; // if the server sent them along

	std::string localizedName() const { return localized(name); }
	std::string localizedDesc() const { return localized(desc); }
};
