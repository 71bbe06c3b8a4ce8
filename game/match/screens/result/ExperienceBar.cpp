#include "game/match/screens/result/ExperienceBar.h"

#include "game/data/player/TeamLevel.h"
#include "game/data/player/User.h"

#include <algorithm>

namespace zuqiu {

namespace {

float fillOf(const TeamLevel* level, std::int64_t total) {
	if (!level || level->exp <= 0) return 0;
	return 1 - float(level->expEnd - total) / float(level->exp);
}

} // namespace

ExperienceBar::ExperienceBar(
	const User& user, std::int64_t exp, std::int64_t extraExp, const std::vector<TeamLevel>& levels) {
	// At the end of one level the next one has been reached.
	const auto rowOf = [&](std::int64_t total) -> const TeamLevel* {
		const auto reached = std::ranges::find_if(levels.rbegin(), levels.rend(),
			[&](const TeamLevel& row) { return row.expBegin <= total && total <= row.expEnd; });
		return reached == levels.rend() ? nullptr : &*reached;
	};
	level = levelOne = user.level;
	const auto current = std::ranges::find(levels, user.level, &TeamLevel::level);
	if (current == levels.end() || current->exp <= 0) return;
	const TeamLevel* const now = &*current;
	const std::int64_t total = now->expBegin + user.exp;
	const float fill = float(user.exp) / float(now->exp);

	const std::int64_t totalTwo = total - extraExp, totalOne = totalTwo - exp;
	const TeamLevel* const two = extraExp > 0 ? rowOf(totalTwo) : now;
	const TeamLevel* const one = exp > 0 ? rowOf(totalOne) : two;
	const float fillTwo = extraExp > 0 ? fillOf(two, totalTwo) : fill;
	const float fillOne = exp > 0 ? fillOf(one, totalOne) : fillTwo;

	levelUpOne = one != two;
	levelUpTwo = two != now;
	start = fillOne;
	if (exp > 0) sweepOne = fillTwo - fillOne + (levelUpOne ? 1.f : 0.f);
	if (extraExp > 0) sweepTwo = fill - fillTwo + (levelUpTwo ? 1.f : 0.f);
	if (one) level = one->level;
	if (two) levelOne = two->level;
}

} // namespace zuqiu
