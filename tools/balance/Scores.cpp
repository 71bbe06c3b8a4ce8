#include "tools/balance/Scores.h"

#include "engine/core/Random.h"

#include <algorithm>
#include <cmath>
#include <iterator>

namespace {

// How 16,000 campaign matches ended. A team that is a tenth stronger wins more than half of them, one that is a third
// stronger three out of four.
constexpr struct Average {
	double ratio;
	double goals;
	double conceded;
} averages[] = {{0.4, 0.1, 5.6}, {0.6, 0.55, 3.4}, {0.7, 0.75, 2.5}, {0.8, 1, 1.95}, {0.9, 1.25, 1.55}, {1, 1.45, 1.25},
	{1.1, 1.75, 1.05}, {1.2, 2.05, 0.85}, {1.3, 2.4, 0.75}, {1.65, 3.1, 0.6}, {2.2, 3.8, 0.5}, {3.5, 4.3, 0.4},
	{8, 5, 0.3}};

// Draws how often something happens, from how often it does on average.
std::int32_t drawCount(double average) {
	std::int32_t count = 0;
	for (double left = engine::Random::current().real(0, 1); left > std::exp(-average); ++count)
		left *= engine::Random::current().real(0, 1);
	return count;
}

} // namespace

Score Score::draw(double ratio) {
	const Average* above = std::ranges::find_if(averages, [&](const Average& one) { return one.ratio >= ratio; });
	if (above == std::end(averages)) --above;
	const Average& below = above == averages ? *above : above[-1];
	const double part = above == &below ? 0 : std::min((ratio - below.ratio) / (above->ratio - below.ratio), 1.0);
	return {drawCount(std::lerp(below.goals, above->goals, part)),
		drawCount(std::lerp(below.conceded, above->conceded, part))};
}
