#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// A reward for everybody that opens once enough players have bought the growth fund.
struct UserWelfare : CachObject {
	std::int64_t id = 0;
	std::int64_t welfareId = 0; // its WelfareConfig
	std::int64_t rewardId = 0;
	bool received = false;
	FIELDS(UserWelfare, id, welfareId, rewardId, received)
	ALL_SIGNED()

	bool isCanReceiveStatus() const;
};
