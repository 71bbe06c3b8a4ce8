#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A gate of devil training.
struct DevilTrain : CachObject {
	std::int64_t id = 0; // number of the gate
	// Message keys: the task for each position.
	std::string descGK;
	std::string descMF;
	std::string descDF;
	std::string descFW;
	std::int32_t tiwuMins = 0;         // how long its meditation lasts
	std::int64_t tollgateRewardId = 0; // for passing it
	std::int64_t tiwuRewardId = 0;     // for the meditation
	std::int32_t chooseCount = 0;      // how many circles there are to choose from
	FIELDS(DevilTrain, id, descGK, descMF, descDF, descFW, tiwuMins, tollgateRewardId, tiwuRewardId, chooseCount)
	SIGNED(id, tiwuMins, tollgateRewardId, tiwuRewardId, chooseCount)

	const std::string& getDescByPosition(const std::string& position) const;
};
