#pragma once

#include "game/data/squad/UserFootballer.h"

// One owned footballer on the equipment screen.
struct UserFootballer4Equipment : UserFootballer {
	bool selected = false; // chosen on the screen; no column and not sent
	FIELDS_OVER(UserFootballer, UserFootballer4Equipment)
};
