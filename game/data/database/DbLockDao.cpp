#include "game/data/database/DbLockDao.h"

TABLE(DbLock, .group = TableGroup::Device, .hasOneRow = true)

std::optional<DbLock> DbLockDao::getDbLock() const {
	return getCachObject<DbLock>("select * from DbLock limit 1");
}
