#include "game/screens/login/GameServerCell.h"

#include "game/data/config/GameDataVersionDao.h"
#include "game/data/player/UserDao.h"
#include "game/screens/login/LoginController.h"

namespace {

// Another server holds another player's data, so the next login has to load everything.
void forgetVersions() {
	if (auto versions = DaoManager::gameDataVersionDao->getGameDataVersion()) {
		versions->activityVersion = versions->newsVersion = 0;
		DaoManager::gameDataVersionDao->update(*versions);
	}
	if (auto user = DaoManager::userDao->currentUser()) {
		user->version = 0;
		DaoManager::userDao->update(*user);
	}
}

} // namespace

void GameServerCell::show(LoginController& controller, const GameServer& server) {
	loginController = &controller;
	gameServer = server;
	nameLabel->setText(server.displayServerName());
	fireSprite->setActive(server.statusString() == GameServer::TextBusy);
	statusSprite->setSprite("server_status_" + server.statusString());
}

void GameServerCell::selectServer() {
	forgetVersions();
	loginController->selectServer(gameServer);
}
