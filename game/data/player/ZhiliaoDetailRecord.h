#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// One healing window.
struct ZhiliaoDetailRecord {
	std::int32_t startHour = 0;
	std::int32_t endHour = 0;      // hour at which the window closes (shown the same way)
	std::int32_t status = 0;       // 0
	std::int32_t zhiliaoIndex = 0; // number of the window
	FIELDS(ZhiliaoDetailRecord, startHour, endHour, status, zhiliaoIndex)
};
