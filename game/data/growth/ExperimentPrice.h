#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// An experiment of the laboratory, which makes one footballer out of several of a quality. Rates are percentages.
struct ExperimentPrice : CachObject {
	std::int64_t id = 0;
	// What it costs with footballers of each quality.
	std::int32_t redPrice = 0;
	std::int32_t purplePrice = 0;
	std::int32_t orangePrice = 0;
	// What each of them adds to the chance that it succeeds.
	std::int32_t redCurrentPerRate = 0;
	std::int32_t purpleCurrentPerRate = 0;
	std::int32_t orangeCurrentPerRate = 0;
	// What each of them adds to the chance of a better quality.
	std::int32_t redUpPerRate = 0;
	std::int32_t purpleUpPerRate = 0;
	std::int32_t orangeUpPerRate = 0;
	std::int32_t currentRateAddition = 0; // chance of success before any footballer is added
	std::int32_t upRateAddition = 0;      // and of a better quality
	FIELDS(ExperimentPrice, id, redPrice, purplePrice, orangePrice, redCurrentPerRate, purpleCurrentPerRate,
		orangeCurrentPerRate, redUpPerRate, purpleUpPerRate, orangeUpPerRate, currentRateAddition, upRateAddition)
	ALL_SIGNED()

	// `qualityLevel` is 3 for red, 4 for purple, 5 for orange.
	std::int32_t getPriceByQualityLevel(int qualityLevel) const;
	std::int32_t getCurrentPerRateByQualityLevelAndCardsSize(int qualityLevel, std::int32_t cards) const;
	std::int32_t getUpPerRateByQualityLevelAndCardsSize(int qualityLevel, std::int32_t cards) const;
};
