#pragma once

#include "game/data/squad/UserFootballerWithCard.h"

// An owned footballer in the list of those that can be traded for souls.
struct UserFootballer4Trade : UserFootballerWithCard {
	bool isYuanfen = false; // its card belongs to the bond of an active stone
	bool selected = false;  // chosen on the screen
	FIELDS_OVER(UserFootballerWithCard, UserFootballer4Trade, isYuanfen)
};
