#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// What a scout (qiutan) can bring.
struct QiutanReward : CachObject {
	std::int64_t id = 0;
	std::int64_t rewardId = 0;
	std::int32_t soul = 0; // its price in the scouts' shop
	FIELDS(QiutanReward, id, rewardId, soul)
	ALL_SIGNED()
};
