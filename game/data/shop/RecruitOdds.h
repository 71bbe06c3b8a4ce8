#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// The odds of one way to recruit: the chance of each quality in percent. The game server draws by them.
struct RecruitOdds : CachObject {
	std::int64_t id = 0;
	std::string marketType; // of the CardsMarket
	double white = 0;
	double green = 0;
	double blue = 0;
	double red = 0;
	double purple = 0;
	double orange = 0;
	std::string sureOfTen; // ten at once include one of at least this quality; empty for no guarantee
	FIELDS(RecruitOdds, id, marketType, white, green, blue, red, purple, orange, sureOfTen)
	ALL_SIGNED()
};
