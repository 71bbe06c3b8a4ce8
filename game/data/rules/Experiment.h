#pragma once

#include "game/data/growth/ExperimentPrice.h"

#include <algorithm>
#include <cstdint>

// The odds of a laboratory experiment with a number of footballers of the same quality, in percent.
struct ExperimentOdds {
	static constexpr std::int32_t MIN_FOOTBALLERS = 2;
	static constexpr std::int32_t MAX_FOOTBALLERS = 4;
	static constexpr int RED = 3; // the lowest quality accepted
	static constexpr int ORANGE = 5;

	ExperimentOdds(const ExperimentPrice& experiment, int qualityLevel, std::int32_t footballers)
		: success(std::min(experiment.getCurrentPerRateByQualityLevelAndCardsSize(qualityLevel, footballers), 100)),
		  better(qualityLevel == ORANGE
				  ? 0
				  : experiment.getUpPerRateByQualityLevelAndCardsSize(qualityLevel, footballers)) {}

	std::int32_t success; // that there is a new footballer at all
	std::int32_t better;  // and that he is one quality higher; a part of `success`

	// `draw` is 0 to 99.
	bool succeeds(std::int64_t draw) const { return draw < success; }
	bool isBetter(std::int64_t draw) const { return succeeds(draw) && draw < better; }
};
