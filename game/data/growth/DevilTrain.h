#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One gate of devil training.
struct DevilTrain : CachObject {
	std::int64_t id = 0;               // gate number
	std::string descGK;                // message key of the gate's text for a goalkeeper
	std::string descMF;                // message key of the text for a midfielder
	std::string descDF;                // message key of the text for a defender
	std::string descFW;                // message key of the text for a forward
	std::int32_t tiwuMins = 0;         // minutes of the gate's tiwu
	std::int64_t tollgateRewardId = 0; // reward of passing the gate
	std::int64_t tiwuRewardId = 0;     // reward of the gate's tiwu
	std::int32_t chooseCount = 0;      // number of selectors offered at the gate
	FIELDS(DevilTrain, id, descGK, descMF, descDF, descFW, tiwuMins, tollgateRewardId, tiwuRewardId, chooseCount)
	SIGNED(id, tiwuMins, tollgateRewardId, tiwuRewardId, chooseCount)
};
