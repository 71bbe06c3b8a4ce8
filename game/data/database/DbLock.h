#pragma once

#include "game/data/database/CachObject.h"

// The lock row.
struct DbLock : CachObject {
	bool lockStatus = false; // true while a transaction begun by beginTransaction is open
	FIELDS(DbLock, lockStatus)
	SIGNED(lockStatus)
};
