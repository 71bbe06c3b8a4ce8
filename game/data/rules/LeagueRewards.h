#pragma once

#include "engine/core/Numbers.h"
#include "game/data/competition/LeaguePhaseReward.h"

#include <cstdint>
#include <vector>

// What the places of a league season bring, the champion's first: the last rows hold a winner's and a loser's reward, the
// others one for everybody who got that far. `rows` come from the last phase to the first.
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
