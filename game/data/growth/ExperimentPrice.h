#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One lab experiment.
struct ExperimentPrice : CachObject {
	std::int64_t id = 0;
	std::int32_t redPrice = 0;             // price of the experiment with red footballers
	std::int32_t purplePrice = 0;          // price with purple footballers
	std::int32_t orangePrice = 0;          // price with orange footballers
	std::int32_t redCurrentPerRate = 0;    // success rate added per red footballer put in
	std::int32_t purpleCurrentPerRate = 0; // success rate added per purple footballer
	std::int32_t orangeCurrentPerRate = 0; // success rate added per orange footballer
	std::int32_t redUpPerRate = 0;         // quality-up rate added per red footballer
	std::int32_t purpleUpPerRate = 0;      // quality-up rate added per purple footballer
	std::int32_t orangeUpPerRate = 0;      // quality-up rate added per orange footballer
	std::int32_t currentRateAddition = 0;  // base success rate of the experiment
	std::int32_t upRateAddition = 0;       // base quality-up rate of the experiment
	FIELDS(ExperimentPrice, id, redPrice, purplePrice, orangePrice, redCurrentPerRate, purpleCurrentPerRate,
		orangeCurrentPerRate, redUpPerRate, purpleUpPerRate, orangeUpPerRate, currentRateAddition, upRateAddition)
	ALL_SIGNED()
};
