#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The player's eleven boxes for the daily tasks of a day.
struct UserDailyTaskReward : CachObject {
	static constexpr std::int32_t STATUS_NOT_FINISH = -1;
	static constexpr std::int32_t STATUS_FINISH = 0; // can be received
	static constexpr std::int32_t STATUS_RECEIVE = 1;
	static constexpr int MAX_REWARD_SIZE = 11;

	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t dateNum = 0;
	std::int32_t rewardIndex1 = 0;
	std::int32_t rewardIndex2 = 0;
	std::int32_t rewardIndex3 = 0;
	std::int32_t rewardIndex4 = 0;
	std::int32_t rewardIndex5 = 0;
	std::int32_t rewardIndex6 = 0;
	std::int32_t rewardIndex7 = 0;
	std::int32_t rewardIndex8 = 0;
	std::int32_t rewardIndex9 = 0;
	std::int32_t rewardIndex10 = 0;
	std::int32_t rewardIndex11 = 0;
	FIELDS(UserDailyTaskReward, id, userId, dateNum, rewardIndex1, rewardIndex2, rewardIndex3, rewardIndex4,
		rewardIndex5, rewardIndex6, rewardIndex7, rewardIndex8, rewardIndex9, rewardIndex10, rewardIndex11)
	ALL_SIGNED()

	std::int32_t getRewardStatusByIndex(int index) const; // 1 to 11
	static bool isFinishStatus(std::int32_t status) { return status == STATUS_FINISH; }
	bool hasFinishButNotReceived() const;
};
