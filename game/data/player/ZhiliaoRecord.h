#pragma once

#include "engine/reflect/Fields.h"
#include "game/data/player/ZhiliaoDetailRecord.h"

#include <cstdint>
#include <vector>

// : the player's healing state for the day.
struct ZhiliaoRecord {
	std::vector<ZhiliaoDetailRecord> details; // the day's healing windows, in the order the server sends them
	std::int32_t status = 0;                  // 0 when the player can heal now
	FIELDS(ZhiliaoRecord, details, status)
};
