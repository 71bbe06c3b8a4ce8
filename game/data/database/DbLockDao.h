#pragma once

#include "game/data/database/DbLock.h"
#include "game/data/database/TableDao.h"

#include <optional>

class DbLockDao : public TableDao<DbLock> {
public:
	std::optional<DbLock> getDbLock() const;
};
ACCESS(DbLockDao, dbLockDao)
