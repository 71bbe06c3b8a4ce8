#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One welfare reward of the player, unlocked by the totalCount of the current growth fund.
struct UserWelfare : CachObject {
	std::int64_t id = 0;
	std::int64_t welfareId = 0; // WelfareConfig.id
	std::int64_t rewardId = 0;  // the reward given
	bool received = false;      // the reward was collected
	FIELDS(UserWelfare, id, welfareId, rewardId, received)
	SIGNED(id, welfareId, rewardId, received)
};
