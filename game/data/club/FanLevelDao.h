#pragma once

#include "game/data/club/FanLevel.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class FanLevelDao : public TableDao<FanLevel> {
public:
	std::optional<FanLevel> getFanLevelById(std::int32_t level) const;
};
ACCESS(FanLevelDao, fanLevelDao)
