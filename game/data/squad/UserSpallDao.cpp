#include "game/data/squad/UserSpallDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserSpall, .group = TableGroup::User)
ACCESS_OBJECT(UserSpallDao, userSpallDao)

std::int32_t UserSpallDao::countAll() const {
	return scalar("select count(*) as countAll from UserSpall where count>0");
}
