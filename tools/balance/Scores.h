#pragma once

#include <cstdint>

// The result of a match, drawn by how much stronger the player's team is than the other.
struct Score {
	std::int32_t goals = 0;
	std::int32_t conceded = 0;

	static Score draw(double ratio);
};
