#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One store purchase whose receipt the server has not yet confirmed.
struct ApplePayment : CachObject {
	std::int64_t userId = 0;        // the player the purchase belongs to
	std::string receipt;            // the store receipt
	std::int32_t checkCount = 0;    // failed confirmation attempts so far
	engine::DateTime nextCheckTime; // earliest time of the next attempt
	FIELDS(ApplePayment, userId, receipt, checkCount, nextCheckTime)
	SIGNED(userId, receipt, checkCount, nextCheckTime)
};
