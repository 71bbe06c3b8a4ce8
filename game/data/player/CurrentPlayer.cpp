#include "game/data/player/CurrentPlayer.h"

#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/player/VipConfigDao.h"

User currentPlayer() {
	return DaoManager::userDao->currentUser().value_or(User());
}

VipConfig currentAllowances() {
	return DaoManager::vipConfigDao->getByLevel(currentPlayer().vipLevel).value_or(VipConfig());
}

float levelProgress(const User& user) {
	const auto level = DaoManager::teamLevelDao->getByLevel(user.level);
	return level && level->exp > 0 ? float(user.exp) / float(level->exp) : 0;
}
