#include "game/data/bond/YuanfenAttributeDao.h"

#include "game/data/database/DaoManager.h"

TABLE(YuanfenAttribute, .group = TableGroup::GameData, .indexes = {"id"})
ACCESS_OBJECT(YuanfenAttributeDao, yuanfenAttributeDao)

std::optional<YuanfenAttribute> YuanfenAttributeDao::getById(std::int64_t id) const {
	return getCachObject<YuanfenAttribute>("select * from YuanfenAttribute where id=?", id);
}
