#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>

// The most that re-rolls can add to the attributes of a card.
struct RollLimit : CachObject {
	std::int64_t id = 0;
	std::int64_t footballCardId = 0; // the FootballerCard
	std::int32_t agilityMax = 0;
	std::int32_t strengthMax = 0;
	std::int32_t techniqueMax = 0;
	std::int32_t defenseMax = 0;
	std::int32_t fightingMax = 0;
	std::int32_t physicalPowerMax = 0;
	FIELDS(
		RollLimit, id, footballCardId, agilityMax, strengthMax, techniqueMax, defenseMax, fightingMax, physicalPowerMax)
	ALL_SIGNED()
};
