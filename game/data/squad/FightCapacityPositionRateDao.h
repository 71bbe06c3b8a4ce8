#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/FightCapacityPositionRate.h"

#include <optional>
#include <string>

class FightCapacityPositionRateDao : public TableDao<FightCapacityPositionRate> {
public:
	std::optional<FightCapacityPositionRate> getRecordByPosition(const std::string& position) const;
};
ACCESS(FightCapacityPositionRateDao, fightCapacityPositionRateDao)
