#include "game/data/growth/RollLimitDao.h"

#include "game/data/database/DaoManager.h"

TABLE(RollLimit, .group = TableGroup::GameData, .indexes = {"footballCardId"})
ACCESS_OBJECT(RollLimitDao, rollLimitDao)

std::optional<RollLimit> RollLimitDao::getByFootballerCardId(std::int64_t footballerCardId) const {
	return getCachObject<RollLimit>("select * from RollLimit where footballCardId=?", footballerCardId);
}
