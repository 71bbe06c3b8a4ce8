#include "game/data/club/FanLevelDao.h"

TABLE(FanLevel, .group = TableGroup::GameData, .indexes = {"level"})

std::optional<FanLevel> FanLevelDao::getFanLevelById(std::int32_t level) const {
	return getCachObject<FanLevel>("select * from FanLevel where level=?", level);
}
