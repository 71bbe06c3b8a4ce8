#include "game/data/shop/WelfareConfigDao.h"

#include "game/data/database/DaoManager.h"

TABLE(WelfareConfig, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(WelfareConfigDao, welfareConfigDao)

std::optional<WelfareConfig> WelfareConfigDao::getById(std::int64_t id) const {
	return getCachObject<WelfareConfig>("select * from WelfareConfig where id=?", id);
}
