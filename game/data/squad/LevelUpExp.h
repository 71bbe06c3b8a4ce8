#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One level of the footballer experience curve of one quality.
struct LevelUpExp : CachObject {
	std::int64_t id = 0;
	std::string qualityType;   // card quality the curve belongs to
	std::int64_t level = 0;    // footballer level
	std::int64_t levelExp = 0; // stored only
	std::int64_t lowExp = 0;   // total experience at which this level begins
	std::int64_t topExp = 0;   // total experience at which the next level begins
	FIELDS(LevelUpExp, id, qualityType, level, levelExp, lowExp, topExp)
	SIGNED(id, qualityType, level, lowExp, topExp)
};
