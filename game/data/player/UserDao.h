#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/User.h"

#include <optional>

class UserDao : public TableDao<User> {
public:
	std::optional<User> currentUser() const;
};
