#pragma once

#include <algorithm>
#include <cstdint>

// What a match was worth: a star for each goal of the lead, three at most.
constexpr std::int32_t starsOf(std::int32_t goals, std::int32_t conceded) {
	return std::clamp(goals - conceded, 0, 3);
}
