#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/WelfareConfig.h"

#include <cstdint>
#include <optional>

class WelfareConfigDao : public TableDao<WelfareConfig> {
public:
	std::optional<WelfareConfig> getById(std::int64_t id) const;
};
ACCESS(WelfareConfigDao, welfareConfigDao)
