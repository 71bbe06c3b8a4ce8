#include "game/data/bond/YuanfenStoneDao.h"

#include "game/data/database/DaoManager.h"

TABLE(YuanfenStone, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(YuanfenStoneDao, yuanfenStoneDao)

std::optional<YuanfenStone> YuanfenStoneDao::getById(std::int64_t id) const {
	return getCachObject<YuanfenStone>("select * from YuanfenStone where id=?", id);
}
