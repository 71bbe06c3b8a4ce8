#include "game/data/squad/FightCapacityPositionRateDao.h"

TABLE(FightCapacityPositionRate, .group = TableGroup::GameData, .indexes = {"position"})

std::optional<FightCapacityPositionRate> FightCapacityPositionRateDao::getRecordByPosition(
	const std::string& position) const {
	return getCachObject<FightCapacityPositionRate>(
		"select * from FightCapacityPositionRate where position=?", position);
}
