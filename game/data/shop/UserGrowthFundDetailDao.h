#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/UserGrowthFundDetail.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserGrowthFundDetailDao : public TableDao<UserGrowthFundDetail> {
public:
	std::optional<UserGrowthFundDetail> getById(std::int64_t id) const;
	// Uncollected ones first.
	std::vector<UserGrowthFundDetail> listAll() const;
	// The total cash of the collected steps, or of the others.
	std::int32_t totalCash(bool received) const;
};
ACCESS(UserGrowthFundDetailDao, userGrowthFundDetailDao)
