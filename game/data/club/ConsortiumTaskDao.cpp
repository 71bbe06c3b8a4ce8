#include "game/data/club/ConsortiumTaskDao.h"

#include "game/data/database/DaoManager.h"

TABLE(ConsortiumTask, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(ConsortiumTaskDao, consortiumTaskDao)

std::optional<ConsortiumTask> ConsortiumTaskDao::getById(std::int64_t id) const {
	return getCachObject<ConsortiumTask>("select * from ConsortiumTask where id=?", id);
}
