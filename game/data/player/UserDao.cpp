#include "game/data/player/UserDao.h"

TABLE(User, .group = TableGroup::User, .key = "id")

std::optional<User> UserDao::currentUser() const {
	return getCachObject<User>("select * from User order by id asc");
}

void UserDao::updatePiantou(const User& user) const {
	execute("update User set piantou=? where id=?", user.piantou, user.id);
}
