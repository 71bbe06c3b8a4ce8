#pragma once

#include "game/data/squad/UserFootballerWithCard.h"

struct UserFootballer4Trade : UserFootballerWithCard {
	bool isYuanfen = false; // from the query
	bool selected = false;  // chosen on the screen; no column and not sent
	FIELDS_OVER(UserFootballerWithCard, UserFootballer4Trade, isYuanfen)
};
