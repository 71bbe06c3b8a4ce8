#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/FightCapacityAmend.h"

#include <optional>
#include <string>

class FightCapacityAmendDao : public TableDao<FightCapacityAmend> {
public:
	std::optional<FightCapacityAmend> getRecordByQualityType(const std::string& qualityType) const;
};
ACCESS(FightCapacityAmendDao, fightCapacityAmendDao)
