#pragma once

#include "game/data/campaign/LegendTollgate.h"

#include <cstdint>

// The package that winning a tollgate brings, by the player's best result there so far. In the chapters the first win
// has a package of its own.
inline std::int64_t rewardOfWin(const LegendTollgate& tollgate, std::int32_t score) {
	const bool another = tollgate.type == LegendTollgate::TYPE_PVE_NORMAL && score != 3;
	return another ? tollgate.firstWinRewardId : tollgate.winRewardId;
}

// Elsewhere the first win brings this package on top; 0 for none.
inline std::int64_t firstWinExtra(const LegendTollgate& tollgate, std::int32_t score) {
	return tollgate.type == LegendTollgate::TYPE_PVE_NORMAL || score == 3 ? 0 : tollgate.firstWinRewardId;
}
