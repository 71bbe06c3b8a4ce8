#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One level of the experience that footballers of a quality go through.
struct LevelUpExp : CachObject {
	std::int64_t id = 0;
	std::string qualityType;
	std::int64_t level = 0;
	std::int64_t levelExp = 0; // unused
	std::int64_t lowExp = 0;   // total experience when this level begins
	std::int64_t topExp = 0;   // and when the next one does
	FIELDS(LevelUpExp, id, qualityType, level, levelExp, lowExp, topExp)
	SIGNED(id, qualityType, level, lowExp, topExp)
};
