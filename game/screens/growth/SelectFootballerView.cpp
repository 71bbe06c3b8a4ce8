#include "game/screens/growth/SelectFootballerView.h"

#include "game/data/SceneParameters.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"

std::vector<UserFootballerWithCard> SelectFootballerView::getFootballers() {
	return DaoManager::userFootballerDao->queryCanAwakeFootballers(currentPlayer().id);
}

void SelectFootballerView::selectFootballerHandler(std::int64_t id) {
	SceneParameters::AWAKE_FOOTBALLER_ID = id;
	_clickClose();
}
