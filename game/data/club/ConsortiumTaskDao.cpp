#include "game/data/club/ConsortiumTaskDao.h"

TABLE(ConsortiumTask, .group = TableGroup::GameData, .key = "id")

std::optional<ConsortiumTask> ConsortiumTaskDao::getById(std::int64_t id) const {
	return getCachObject<ConsortiumTask>("select * from ConsortiumTask where id=?", id);
}
