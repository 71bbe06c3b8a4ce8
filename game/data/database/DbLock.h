#pragma once

#include "game/data/database/CachObject.h"

// The one row that tells whether a change from the server is being applied.
struct DbLock : CachObject {
	bool lockStatus = false;
	FIELDS(DbLock, lockStatus)
	ALL_SIGNED()
};
