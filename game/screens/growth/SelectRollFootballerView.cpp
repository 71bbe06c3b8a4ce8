#include "game/screens/growth/SelectRollFootballerView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"

std::vector<UserFootballerWithCard> SelectRollFootballerView::getFootballers() {
	return DaoManager::userFootballerDao->queryCanRollFootballers(currentPlayer().id);
}
