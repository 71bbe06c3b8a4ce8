#pragma once

#include <cstdint>
#include <vector>

struct TeamLevel;
struct User;

namespace zuqiu {

// The team's experience before a match and the bar's sweeps for its two gains, worked out backwards from what the user
// has now. Fills are parts of a level; a sweep past the end of one goes on into the next.
struct ExperienceBar {
	std::int32_t level = 0;    // before the match
	std::int32_t levelOne = 0; // after the match's own experience
	float start = 0;
	float sweepOne = 0; // of the match's own experience
	float sweepTwo = 0; // of the extra experience
	bool levelUpOne = false;
	bool levelUpTwo = false;

	ExperienceBar(const User& user, std::int64_t exp, std::int64_t extraExp, const std::vector<TeamLevel>& levels);
	static float shown(float fill) { return fill > 1 ? fill - 1 : fill; }
};

} // namespace zuqiu
