#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>
#include <vector>

// An owned footballer's way through devil training: a course of gates, then a meditation (tiwu) that takes a while and
// ends with a reward.
struct UserDevilTrain : CachObject {
	static constexpr const char* STA_TRAINING = "TRAINING";
	static constexpr const char* STA_FAILED = "FAILED";
	static constexpr const char* STA_WAIT_TIWU = "WAIT_TIWU";
	static constexpr const char* STA_TIWUING = "TIWUING";
	static constexpr const char* STA_TIWU_REWARD_RECEIVED = "TIWU_REWARD_RECEIVED";
	static constexpr const char* STA_GIVE_UP = "GIVE_UP";
	static constexpr char FILTER_STRING_SEPARATOR = '-';

	std::int64_t id = 0;
	std::int64_t userFootballerId = 0;
	std::int64_t footballerId = 0; // its card
	std::string status;
	std::int32_t currentIndex = 0; // the gate it stands at
	std::int64_t dateNum = 0;
	std::int32_t filterCount = 0;
	std::string filterString; // what was chosen, as "3-12-7"
	std::string tiwuEndTimeString;
	FIELDS(UserDevilTrain, id, userFootballerId, footballerId, status, currentIndex, dateNum, filterCount, filterString,
		tiwuEndTimeString)
	SIGNED(
		id, userFootballerId, footballerId, status, currentIndex, dateNum, filterCount, tiwuEndTimeString, filterString)

	double getLeftTiwuSecond() const; // negative once the meditation is over
	bool isTiwuing() const { return status == STA_TIWUING && getLeftTiwuSecond() > 0; }
	bool isCanReceive() const { return status == STA_TIWUING && getLeftTiwuSecond() <= 0; }
	bool isStatusTiwu() const;
	bool isTraining() const { return status == STA_TRAINING; }
	bool isFailed() const { return status == STA_FAILED; }
	bool isWaitTiwu() const { return status == STA_WAIT_TIWU; }
	std::vector<std::int32_t> parseFilterString() const;
};
