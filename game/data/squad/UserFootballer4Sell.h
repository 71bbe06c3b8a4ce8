#pragma once

#include "game/data/squad/UserFootballerWithCard.h"

// An owned footballer in the list of those that can be sold.
struct UserFootballer4Sell : UserFootballerWithCard {
	bool isYuanfen = false; // its card belongs to the bond of an active stone
	bool selected = false;  // chosen on the screen
	FIELDS_OVER(UserFootballerWithCard, UserFootballer4Sell, isYuanfen)

	// Cheap enough to be chosen many at a time.
	bool isMultipleSellCard() const { return isMultipleEatCard() && isQiuyuan(); }
};
