#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/RollLimit.h"

#include <cstdint>
#include <optional>

class RollLimitDao : public TableDao<RollLimit> {
public:
	std::optional<RollLimit> getByFootballerCardId(std::int64_t footballerCardId) const;
};
ACCESS(RollLimitDao, rollLimitDao)
