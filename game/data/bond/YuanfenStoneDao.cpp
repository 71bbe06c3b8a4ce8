#include "game/data/bond/YuanfenStoneDao.h"

TABLE(YuanfenStone, .group = TableGroup::GameData, .key = "id")

std::optional<YuanfenStone> YuanfenStoneDao::getById(std::int64_t id) const {
	return getCachObject<YuanfenStone>("select * from YuanfenStone where id=?", id);
}
