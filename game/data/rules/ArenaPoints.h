#pragma once

#include <algorithm>
#include <cstdint>

// What a match of the arena's melee is worth in points, by the places of both teams. Place 1 is the best.
struct ArenaPoints {
	static constexpr std::int64_t WIN_UP = 30, WIN_DOWN = 20, WIN_MIN_INTEGRAL = 10;
	static constexpr std::int64_t LOSE_UP = -30, LOST_DOWN = -20, LOSE_MAX_INTEGRAL = -10;
	static constexpr std::int64_t WIN_LOSE_SCORE_INTERVAL = 2; // places per point

	static std::int64_t ofWin(std::int64_t myPlace, std::int64_t opponentPlace) {
		if (myPlace >= opponentPlace) return WIN_UP;
		return std::max(WIN_DOWN - (opponentPlace - myPlace) / WIN_LOSE_SCORE_INTERVAL, WIN_MIN_INTEGRAL);
	}
	static std::int64_t ofLoss(std::int64_t myPlace, std::int64_t opponentPlace) {
		if (myPlace < opponentPlace) return LOSE_UP;
		return std::min(LOST_DOWN + (myPlace - opponentPlace) / WIN_LOSE_SCORE_INTERVAL, LOSE_MAX_INTEGRAL);
	}
	// Nobody loses points that they don't have.
	static std::int64_t ofLoss(std::int64_t myPlace, std::int64_t opponentPlace, std::int64_t points) {
		return std::max(ofLoss(myPlace, opponentPlace), -points);
	}
};
