#pragma once

#include "game/data/squad/UserFootballerWithCard.h"

struct UserFootballer4Sell : UserFootballerWithCard {
	bool isYuanfen = false; // from the query
	bool selected = false;  // chosen on the screen; no column and not sent
	FIELDS_OVER(UserFootballerWithCard, UserFootballer4Sell, isYuanfen)
};
