#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// The reward of a floor that the player has passed.
struct EndlessTollgateReward {
	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t endlessTollgateId = 0; // the floor
	std::int64_t rewardId = 0;
	std::int32_t passTimes = 0;
	std::int32_t receiveTimes = 0;
	FIELDS(EndlessTollgateReward, id, userId, endlessTollgateId, rewardId, passTimes, receiveTimes)

	std::int32_t getCanReceiveTimes() const { return passTimes - receiveTimes; }
	void increaseReceiveTime() { ++receiveTimes; }
};
