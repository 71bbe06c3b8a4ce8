#pragma once

#include "game/data/squad/UserFootballer.h"

// One owned footballer in the list of all.
struct UserFootballer4List : UserFootballer {
	bool isYuanfen = false; // the card belongs to the bond of an active stone
	bool selected = false;  // chosen on the screen; no column and not sent
	FIELDS_OVER(UserFootballer, UserFootballer4List, isYuanfen)
};
