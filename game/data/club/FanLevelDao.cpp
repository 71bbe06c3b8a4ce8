#include "game/data/club/FanLevelDao.h"

#include "game/data/database/DaoManager.h"

TABLE(FanLevel, .group = TableGroup::GameData, .indexes = {"level"})
ACCESS_OBJECT(FanLevelDao, fanLevelDao)

std::optional<FanLevel> FanLevelDao::getFanLevelById(std::int32_t level) const {
	return getCachObject<FanLevel>("select * from FanLevel where level=?", level);
}
