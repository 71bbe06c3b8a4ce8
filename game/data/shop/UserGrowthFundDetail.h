#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One step of the growth fund for the player.
struct UserGrowthFundDetail : CachObject {
	std::int64_t id = 0;
	std::int64_t growthFundDetailId = 0;
	std::int32_t target = 0; // the team level that opens it
	bool received = false;
	FIELDS(UserGrowthFundDetail, id, growthFundDetailId, target, received)
	ALL_SIGNED()

	bool isCanReceiveStatus() const;
};
