#include "game/data/growth/RollConfigDao.h"

#include "game/data/database/DaoManager.h"

TABLE(RollConfig, .group = TableGroup::GameData, .indexes = {"rollType"})
ACCESS_OBJECT(RollConfigDao, rollConfigDao)

std::optional<RollConfig> RollConfigDao::getByRollType(const std::string& rollType) const {
	return getCachObject<RollConfig>("select * from RollConfig where rollType=?", rollType);
}
