#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// A span of hours in which the team can be healed once.
struct ZhiliaoDetailRecord {
	std::int32_t startHour = 0;
	std::int32_t endHour = 0;
	std::int32_t status = 0; // 0 open, 1 still to come, 2 healed, else missed
	std::int32_t zhiliaoIndex = 0;
	FIELDS(ZhiliaoDetailRecord, startHour, endHour, status, zhiliaoIndex)
};
