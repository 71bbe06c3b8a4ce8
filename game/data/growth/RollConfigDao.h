#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/RollConfig.h"

#include <optional>
#include <string>

class RollConfigDao : public TableDao<RollConfig> {
public:
	std::optional<RollConfig> getByRollType(const std::string& rollType) const;
};
ACCESS(RollConfigDao, rollConfigDao)
