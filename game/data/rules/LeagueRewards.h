#pragma once

#include "engine/core/Numbers.h"
#include "game/data/competition/LeaguePhaseReward.h"

#include <cstdint>
#include <vector>

// The rewards for the places of a league season, the champion's first. The last two phases have one for the winner and
// one for the loser, the others one for everybody who got that far. `rows` go from the last phase to the first.
inline std::vector<std::int64_t> leagueRewards(const std::vector<LeaguePhaseReward>& rows) {
	constexpr std::size_t pairs = 2;
	std::vector<std::int64_t> rewards;
	for (std::size_t row = 0; row < rows.size(); ++row) {
		if (rows[row].winRewardId > 0) rewards.push_back(rows[row].winRewardId);
		if (row < pairs && rows[row].loseRewardId > 0) rewards.push_back(rows[row].loseRewardId);
	}
	return rewards;
}

// What a won bet pays. Odds count as they are shown, with two decimals.
inline std::int64_t betWinnings(float odds, std::int64_t amount) {
	constexpr std::int64_t hundred = 100;
	return engine::roundNearest<std::int64_t>(double(odds) * hundred) * amount / hundred;
}
