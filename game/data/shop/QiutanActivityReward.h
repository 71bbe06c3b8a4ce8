#pragma once

#include "game/data/database/CachObject.h"
#include "game/data/shop/QiutanReward.h"

#include <cstdint>
#include <optional>

// An article in the scouts' shop.
struct QiutanActivityReward : CachObject {
	std::int64_t id = 0;
	std::int64_t qiutanActivityId = 0; // which stock of the shop
	std::int64_t qiutanRewardId = 0;
	bool buyed = false;
	FIELDS(QiutanActivityReward, id, qiutanActivityId, qiutanRewardId, buyed)
	ALL_SIGNED()

	std::optional<QiutanReward> qiutanReward; // attached by the shop
};
