#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A purchase in the phone's store whose receipt the server has not confirmed yet.
struct ApplePayment : CachObject {
	std::int64_t userId = 0; // 0 while unknown
	std::string receipt;
	std::int32_t checkCount = 0; // attempts that failed
	engine::DateTime nextCheckTime;
	FIELDS(ApplePayment, userId, receipt, checkCount, nextCheckTime)
	ALL_SIGNED()

	ApplePayment() = default;
	ApplePayment(std::int64_t userId, const std::string& receipt);

	// After a failed attempt: each time the next one waits a minute longer.
	void recordNext();
};
