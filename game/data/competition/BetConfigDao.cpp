#include "game/data/competition/BetConfigDao.h"

TABLE(BetConfig, .group = TableGroup::GameData, .indexes = {"phase"})

std::vector<BetConfig> BetConfigDao::listByPhase(const std::string& phase) const {
	return queryCachObject<BetConfig>("select * from BetConfig where phase = ? order by amount", phase);
}

std::optional<BetConfig> BetConfigDao::getByPhase(const std::string& phase) const {
	return getCachObject<BetConfig>("select * from BetConfig where phase=? order by amount", phase);
}
