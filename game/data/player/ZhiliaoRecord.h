#pragma once

#include "engine/reflect/Fields.h"
#include "game/data/player/ZhiliaoDetailRecord.h"

#include <cstdint>
#include <vector>

// When the player can have the team healed (zhiliao) today.
struct ZhiliaoRecord {
	static constexpr std::int32_t CAN_ZHILIAO_STATUS = 0;

	std::vector<ZhiliaoDetailRecord> details;
	std::int32_t status = 0; // 0: right now
	FIELDS(ZhiliaoRecord, details, status)

	bool canZhiliao() const { return status == CAN_ZHILIAO_STATUS; }
};
