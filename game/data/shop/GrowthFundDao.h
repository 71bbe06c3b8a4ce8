#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/GrowthFund.h"

#include <optional>

class GrowthFundDao : public TableDao<GrowthFund> {
public:
	std::optional<GrowthFund> current() const;
};
ACCESS(GrowthFundDao, growthFundDao)
