#pragma once

#include "game/app/Toolkit.h"
#include "game/data/device/GameServer.h"

class LoginController;

// A game server in the list of the login screen.
class GameServerCell : public Component {
public:
	void show(LoginController& controller, const GameServer& server);

private:
	BIND(GameServerCell, fireSprite, statusSprite, nameLabel, buttonSprite)
	HANDLERS(GameServerCell, selectServer, whenPress, whenRelease)

	void selectServer();
	void whenPress() { buttonSprite->setSprite("big_button_2_pressed"); }
	void whenRelease() { buttonSprite->setSprite("big_button_2"); }

	Ref<Node> fireSprite; // on busy servers
	Ref<Sprite> statusSprite;
	Ref<Label> nameLabel;
	Ref<Sprite> buttonSprite;
	Ref<LoginController> loginController;
	GameServer gameServer;
};
