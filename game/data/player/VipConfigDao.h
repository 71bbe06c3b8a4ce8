#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/VipConfig.h"

#include <cstdint>
#include <optional>

class VipConfigDao : public TableDao<VipConfig> {
public:
	std::optional<VipConfig> getByLevel(std::int32_t level) const;
	// See Algorithms.
	std::optional<VipConfig> nextLevel(std::int32_t currentLevel) const;
};
