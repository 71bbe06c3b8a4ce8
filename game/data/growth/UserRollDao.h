#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/UserRoll.h"

#include <cstdint>
#include <optional>

class UserRollDao : public TableDao<UserRoll> {
public:
	std::optional<UserRoll> getByUserFootballerId(std::int64_t userFootballerId) const;
};
ACCESS(UserRollDao, userRollDao)
