#pragma once

#include "game/data/squad/UserFootballerWithCard.h"

struct UserFootballer4Update : UserFootballerWithCard {
	bool selected = false; // chosen on the screen; no column and not sent
	FIELDS_OVER(UserFootballerWithCard, UserFootballer4Update)
};
