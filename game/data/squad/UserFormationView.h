#pragma once

#include "game/data/squad/Formation.h"

// One configuration formation with its lock state.
struct UserFormationView : Formation {
	bool locked = false; // from the query
	FIELDS_OVER(Formation, UserFormationView, locked)
};
