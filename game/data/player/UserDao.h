#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/player/User.h"

class UserDao : public TableDao<User> {
public:
	// None before the first login, or if the record was changed outside the game.
	std::optional<User> currentUser() const;
	// Notes that the opening sequence was seen.
	void updatePiantou(const User& user) const;
};
ACCESS(UserDao, userDao)
