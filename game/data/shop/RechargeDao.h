#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/Recharge.h"

#include <cstdint>
#include <optional>
#include <vector>

class RechargeDao : public TableDao<Recharge> {
public:
	std::vector<Recharge> listAll() const;
	std::optional<Recharge> getRechargeById(std::int64_t id) const;
};
ACCESS(RechargeDao, rechargeDao)
