#pragma once

#include "game/data/config/GameData.h"
#include "game/data/shop/RecruitOdds.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

// How many single senior recruits are left until the next one that is sure to be orange. `done` counts those the player
// has made. None if the tables don't say how often that is.
inline std::optional<std::int32_t> recruitsToNextOrange(std::int32_t done, const GameData& data) {
	const std::int32_t first = data.recruitFirstOrangeTimes, period = data.recruitMaxQualityTimes;
	if (done < first) return first - done;
	if (period <= 0) return std::nullopt;
	return period - (done - first) % period;
}

// The game offers a free recruit once less than this many seconds are left, and the host already grants it then.
constexpr int freeRecruitEarly = 1;

// Draws the qualities of `count` footballers; ten at once include the quality that the odds guarantee.
std::vector<std::string> drawQualities(const RecruitOdds& odds, int count);
