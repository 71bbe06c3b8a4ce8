#include "game/data/growth/RollConfigDao.h"

TABLE(RollConfig, .group = TableGroup::GameData, .indexes = {"rollType"})

std::optional<RollConfig> RollConfigDao::getByRollType(const std::string& rollType) const {
	return getCachObject<RollConfig>("select * from RollConfig where rollType=?", rollType);
}
