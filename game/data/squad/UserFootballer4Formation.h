#pragma once

#include "game/data/squad/UserFootballer.h"

// One owned footballer on the formation screens.
struct UserFootballer4Formation : UserFootballer {
	bool selected = false; // chosen on the screen; no column and not sent
	FIELDS_OVER(UserFootballer, UserFootballer4Formation)
};
