#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/RollLevel.h"

#include <cstdint>
#include <optional>
#include <string>

class RollLevelDao : public TableDao<RollLevel> {
public:
	std::optional<RollLevel> getByAbilityAndLevel(const std::string& ability, std::int32_t level) const;
};
