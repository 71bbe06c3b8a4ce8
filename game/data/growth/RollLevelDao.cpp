#include "game/data/growth/RollLevelDao.h"

#include "game/data/database/DaoManager.h"

TABLE(RollLevel, .group = TableGroup::GameData, .indexes = {"type, level"})
ACCESS_OBJECT(RollLevelDao, rollLevelDao)

std::optional<RollLevel> RollLevelDao::getByAbilityAndLevel(const std::string& ability, std::int32_t level) const {
	return getCachObject<RollLevel>("select * from RollLevel where type=? and level=?", ability, level);
}
