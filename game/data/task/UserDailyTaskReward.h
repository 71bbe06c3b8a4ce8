#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The player's eleven daily-task reward boxes for one day.
struct UserDailyTaskReward : CachObject {
	std::int64_t id = 0; // row id given by the server
	std::int64_t userId = 0;
	std::int64_t dateNum = 0;       // set by the server
	std::int32_t rewardIndex1 = 0;  // status of reward box 1
	std::int32_t rewardIndex2 = 0;  // status of reward box 2
	std::int32_t rewardIndex3 = 0;  // status of reward box 3
	std::int32_t rewardIndex4 = 0;  // status of reward box 4
	std::int32_t rewardIndex5 = 0;  // status of reward box 5
	std::int32_t rewardIndex6 = 0;  // status of reward box 6
	std::int32_t rewardIndex7 = 0;  // status of reward box 7
	std::int32_t rewardIndex8 = 0;  // status of reward box 8
	std::int32_t rewardIndex9 = 0;  // status of reward box 9
	std::int32_t rewardIndex10 = 0; // status of reward box 10
	std::int32_t rewardIndex11 = 0; // status of reward box 11
	FIELDS(UserDailyTaskReward, id, userId, dateNum, rewardIndex1, rewardIndex2, rewardIndex3, rewardIndex4,
		rewardIndex5, rewardIndex6, rewardIndex7, rewardIndex8, rewardIndex9, rewardIndex10, rewardIndex11)
	ALL_SIGNED()
};
