#include "tools/balance/Scores.h"

#include "engine/core/Random.h"

#include <algorithm>
#include <cmath>
#include <iterator>

namespace {

// As 5,400 campaign matches ended. A team that is a tenth stronger wins every third match, one of twice the strength nine
// of ten.
constexpr struct Average {
	double ratio;
	double goals;
	double conceded;
} averages[] = {{0.6, 0.3, 2.6}, {0.7, 0.35, 2.1}, {0.8, 0.45, 1.7}, {0.9, 0.7, 1.45}, {1, 0.95, 1.15}, {1.1, 1.05, 1},
	{1.2, 1.35, 0.8}, {1.3, 1.8, 0.65}, {1.6, 2.2, 0.46}, {1.85, 2.9, 0.35}, {2.2, 3.4, 0.3}, {3.5, 4.4, 0.18},
	{6, 5.3, 0.1}};

// How often something happens that happens so often on average.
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
