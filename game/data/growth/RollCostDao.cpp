#include "game/data/growth/RollCostDao.h"

TABLE(RollCost, .group = TableGroup::GameData, .indexes = {"cardQuality"})

std::vector<RollCost> RollCostDao::listAll() const {
	return queryCachObject<RollCost>("select * from RollCost");
}

std::optional<RollCost> RollCostDao::getByCardQuality(const std::string& cardQuality) const {
	return getCachObject<RollCost>("select * from RollCost where cardQuality=?", cardQuality);
}
