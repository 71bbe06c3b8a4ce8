#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/UserWelfare.h"

#include <cstdint>
#include <optional>
#include <vector>

class UserWelfareDao : public TableDao<UserWelfare> {
public:
	std::optional<UserWelfare> getById(std::int64_t id) const;
	// Uncollected ones first.
	std::vector<UserWelfare> listAll() const;
};
ACCESS(UserWelfareDao, userWelfareDao)
