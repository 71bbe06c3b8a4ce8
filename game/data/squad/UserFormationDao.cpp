#include "game/data/squad/UserFormationDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserFormation, .group = TableGroup::User, .key = "formationId")
ACCESS_OBJECT(UserFormationDao, userFormationDao)

std::vector<UserFormationView> UserFormationDao::listAllFormation(std::int64_t userId) const {
	return queryCachObject<UserFormationView>(
		"select t.*, (uf.userId is null) as locked from Formation t "
		"left join UserFormation uf on uf.formationId=t.id and uf.userId=? order by t.id asc",
		userId);
}
