#include "game/data/database/DbLockDao.h"

#include "game/data/database/DaoManager.h"

TABLE(DbLock, .group = TableGroup::Device, .hasOneRow = true)
ACCESS_OBJECT(DbLockDao, dbLockDao)

std::optional<DbLock> DbLockDao::getDbLock() const {
	return getCachObject<DbLock>("select * from DbLock limit 1");
}
