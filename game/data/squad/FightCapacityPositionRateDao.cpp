#include "game/data/squad/FightCapacityPositionRateDao.h"

#include "game/data/database/DaoManager.h"

TABLE(FightCapacityPositionRate, .group = TableGroup::GameData, .indexes = {"position"})
ACCESS_OBJECT(FightCapacityPositionRateDao, fightCapacityPositionRateDao)

std::optional<FightCapacityPositionRate> FightCapacityPositionRateDao::getRecordByPosition(
	const std::string& position) const {
	return getCachObject<FightCapacityPositionRate>(
		"select * from FightCapacityPositionRate where position=?", position);
}
