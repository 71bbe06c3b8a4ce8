#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/UserGrowthFundDetail.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserGrowthFundDetailDao : public TableDao<UserGrowthFundDetail> {
public:
	std::optional<UserGrowthFundDetail> getById(std::int64_t id) const;
	// Steps not yet collected first.
	std::vector<UserGrowthFundDetail> listAll() const;
	// The premium currency of the collected (true) or not yet collected (false) steps.
	std::int32_t totalCash(bool receivedboolean) const;
};
