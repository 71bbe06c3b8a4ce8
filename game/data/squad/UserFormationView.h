#pragma once

#include "game/data/squad/Formation.h"

// A formation, and whether the player may use it.
struct UserFormationView : Formation {
	bool locked = false;
	FIELDS_OVER(Formation, UserFormationView, locked)
};
