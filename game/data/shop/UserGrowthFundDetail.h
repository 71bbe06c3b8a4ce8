#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// One reward step of the growth fund for the player.
struct UserGrowthFundDetail : CachObject {
	std::int64_t id = 0;
	std::int64_t growthFundDetailId = 0;
	std::int32_t target = 0; // team level that unlocks the step
	bool received = false;   // the step's reward was collected
	FIELDS(UserGrowthFundDetail, id, growthFundDetailId, target, received)
	SIGNED(id, growthFundDetailId, target, received)
};
