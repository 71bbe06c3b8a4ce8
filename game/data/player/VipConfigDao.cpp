#include "game/data/player/VipConfigDao.h"

#include "game/data/database/DaoManager.h"

TABLE(VipConfig, .group = TableGroup::GameData, .indexes = {"level"})
ACCESS_OBJECT(VipConfigDao, vipConfigDao)

std::optional<VipConfig> VipConfigDao::getByLevel(std::int32_t level) const {
	return getCachObject<VipConfig>("select * from VipConfig where level=?", level);
}

std::optional<VipConfig> VipConfigDao::nextLevel(std::int32_t currentLevel) const {
	return getCachObject<VipConfig>("select t.* from (select * from VipConfig where level>=? order by level asc limit "
									"2) t order by t.level desc limit 1",
		currentLevel);
}
