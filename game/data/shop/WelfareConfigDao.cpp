#include "game/data/shop/WelfareConfigDao.h"

TABLE(WelfareConfig, .group = TableGroup::GameData, .key = "id")

std::optional<WelfareConfig> WelfareConfigDao::getById(std::int64_t id) const {
	return getCachObject<WelfareConfig>("select * from WelfareConfig where id=?", id);
}
