#pragma once

#include "game/data/squad/UserFootballer.h"

// An owned footballer on the formation screens.
struct UserFootballer4Formation : UserFootballer {
	bool selected = false; // chosen on the screen
	FIELDS_OVER(UserFootballer, UserFootballer4Formation)
};
