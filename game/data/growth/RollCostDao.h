#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/RollCost.h"

#include <optional>
#include <string>
#include <vector>

class RollCostDao : public TableDao<RollCost> {
public:
	std::vector<RollCost> listAll() const;
	std::optional<RollCost> getByCardQuality(const std::string& cardQuality) const;
};
ACCESS(RollCostDao, rollCostDao)
