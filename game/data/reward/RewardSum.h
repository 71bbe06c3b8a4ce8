#pragma once

#include "game/data/reward/RewardDetail.h"

#include <algorithm>
#include <vector>

// Adds a reward to others that the player gets at the same time, summing up the amounts of equal things.
inline void addReward(std::vector<RewardDetail>& all, const RewardDetail& reward) {
	const auto same = std::ranges::find_if(
		all, [&](const RewardDetail& known) { return known.type == reward.type && known.linkId == reward.linkId; });
	if (same == all.end())
		all.push_back(reward);
	else
		same->amount += reward.amount;
}
