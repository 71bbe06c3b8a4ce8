#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// How good the footballers are that one way to recruit finds: the chance of each quality in percent. The game server
// draws by it.
struct RecruitOdds : CachObject {
	std::int64_t id = 0;
	std::string marketType; // of the CardsMarket
	double white = 0;
	double green = 0;
	double blue = 0;
	double red = 0;
	double purple = 0;
	double orange = 0;
	std::string sureOfTen; // ten at once hold one of this quality or a better one; empty where they needn't
	FIELDS(RecruitOdds, id, marketType, white, green, blue, red, purple, orange, sureOfTen)
	ALL_SIGNED()
};
