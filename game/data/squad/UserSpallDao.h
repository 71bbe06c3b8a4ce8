#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/UserSpall.h"

#include <cstdint>

class UserSpallDao : public TableDao<UserSpall> {
public:
	std::int32_t countAll() const;
};
