#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/UserSpall.h"

#include <cstdint>
#include <vector>

class UserSpallDao : public TableDao<UserSpall> {
public:
	// Those that the player holds, of the best cards first.
	std::vector<UserSpall> listAll() const;
	std::int32_t countAll() const;
};
ACCESS(UserSpallDao, userSpallDao)
