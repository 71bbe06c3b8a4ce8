#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One devil-training run of an owned footballer.
struct UserDevilTrain : CachObject {
	std::int64_t id = 0;               // the run's id, assigned by the server
	std::int64_t userFootballerId = 0; // the owned footballer in training (UserFootballer id)
	std::int64_t footballerId = 0;     // its card (FootballerCard id)
	std::string status;                // state of the run (below)
	std::int32_t currentIndex = 0;     // current step of the course
	std::int64_t dateNum = 0;
	std::int32_t filterCount = 0;
	std::string filterString;      // the chosen filter values
	std::string tiwuEndTimeString; // end time of the insight phase as a date-time text
	FIELDS(UserDevilTrain, id, userFootballerId, footballerId, status, currentIndex, dateNum, filterCount, filterString,
		tiwuEndTimeString)
	SIGNED(
		id, userFootballerId, footballerId, status, currentIndex, dateNum, filterCount, tiwuEndTimeString, filterString)
};
