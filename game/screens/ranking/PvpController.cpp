#include "game/screens/ranking/PvpController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/display/FootballerFigure.h"
#include "game/app/services/MusicManager.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"

static void dress(engine::Figure& figure, const UserFootballer& footballer) {
	if (const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId))
		dressFigure(figure, *card);
}

// Replaces the text below a kind of match with the level that opens it, if the player hasn't reached that.
static void tellLevel(Label& text, std::int32_t level) {
	if (currentPlayer().level >= level) return;
	text.setText(interfaceText("match.level.lock", level));
	text.color = Color();
}

void PvpController::onStart() {
	MusicManager::Instance().changeToPVPBGM();
	const GameData data = DaoManager::gameDataDao->getGameData().value_or(GameData());
	tellLevel(*rankingText, data.rankActiveLevel);
	tellLevel(*arenaText, data.arenaActiveLevel);
	const auto team = DaoManager::userFootballerDao->queryTeamFootballers();
	if (team.empty()) return;
	dress(*matchAnimation, team.back());
	dress(*arenaAnimation, team.front());
}

void PvpController::gotoRankingMatch() {
	MainController::instance().gotoView(VHConstanString::VIEW_RANKING_MATCH);
}

void PvpController::gotoArena() {
	MainController::instance().gotoView(VHConstanString::VIEW_ARENA_MELEE);
}

void PvpController::gotoHonorShop() {
	MainController::instance().gotoView(VHConstanString::VIEW_HONOR_SHOP);
}

void PvpController::clickPVE() {
	MainController::instance().gotoView(VHConstanString::VIEW_MATCH);
}
