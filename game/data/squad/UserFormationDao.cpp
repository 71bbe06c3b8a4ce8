#include "game/data/squad/UserFormationDao.h"

TABLE(UserFormation, .group = TableGroup::User, .key = "formationId", .changes = {Add})

std::vector<UserFormationView> UserFormationDao::listAllFormation(std::int64_t userId) const {
	return queryCachObject<UserFormationView>(
		"select t.*, (uf.userId is null) as locked from Formation t "
		"left join UserFormation uf on uf.formationId=t.id and uf.userId=? order by t.id asc",
		userId);
}
