#include "game/screens/growth/SelectUpdateFootballerView.h"

#include "game/data/SceneParameters.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/User.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerDao.h"

std::vector<UserFootballerWithCard> SelectUpdateFootballerView::getFootballers() {
	const User user = currentPlayer();
	return DaoManager::userFootballerDao->queryUpdateUfbsByUserIdAndFootballerLevel(
		user.id, footballerLevelLimit(user.level));
}

void SelectUpdateFootballerView::selectFootballerHandler(std::int64_t id) {
	SceneParameters::UPDATE_FOOTBALLER_ID = id;
	_clickClose();
}
