#pragma once

#include "game/data/competition/BetConfig.h"
#include "game/data/database/TableDao.h"

#include <optional>
#include <string>
#include <vector>

class BetConfigDao : public TableDao<BetConfig> {
public:
	// The stakes of a phase, smallest first.
	std::vector<BetConfig> listByPhase(const std::string& phase) const;
	// The smallest.
	std::optional<BetConfig> getByPhase(const std::string& phase) const;
};
ACCESS(BetConfigDao, betConfigDao)
