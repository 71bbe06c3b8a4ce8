#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/GrowthFundDetail.h"

#include <cstdint>
#include <optional>

class GrowthFundDetailDao : public TableDao<GrowthFundDetail> {
public:
	std::optional<GrowthFundDetail> getById(std::int64_t id) const;
};
ACCESS(GrowthFundDetailDao, growthFundDetailDao)
