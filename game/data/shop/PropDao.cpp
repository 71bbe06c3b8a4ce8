#include "game/data/shop/PropDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Prop, .group = TableGroup::GameData, .indexes = {"id", "type"})
ACCESS_OBJECT(PropDao, propDao)

std::optional<Prop> PropDao::getById(std::int64_t id) const {
	return getCachObject<Prop>("select * from Prop where id=?", id);
}

std::vector<Prop> PropDao::listByType(const std::string& type) const {
	return queryCachObject<Prop>("select * from Prop where type=?", type);
}
