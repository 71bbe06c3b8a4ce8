#include "game/data/growth/RollLimitDao.h"

TABLE(RollLimit, .group = TableGroup::GameData, .indexes = {"footballCardId"})

std::optional<RollLimit> RollLimitDao::getByFootballerCardId(std::int64_t footballerCardId) const {
	return getCachObject<RollLimit>("select * from RollLimit where footballCardId=?", footballerCardId);
}
