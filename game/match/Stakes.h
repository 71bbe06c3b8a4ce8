#pragma once

#include "game/data/reward/RewardDetail.h"

#include <cstdint>
#include <string>
#include <vector>

namespace zuqiu {

// What is at stake in a match, as shown before the kick-off: what a win leads to, and the rewards it is sure to bring.
struct Stakes {
	std::string words;
	std::vector<RewardDetail> reward = {};

	static Stakes ofTollgate(std::int64_t id);
	static Stakes ofFloor(std::int64_t id);
	static std::vector<RewardDetail> certain(std::int64_t rewardId);
};

} // namespace zuqiu
