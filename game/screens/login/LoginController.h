#pragma once

#include "game/app/BaseView.h"
#include "game/app/roles/LoginScreen.h"
#include "game/app/widgets/WebView.h"
#include "game/data/device/GameServer.h"
#include "game/screens/login/GameServerCell.h"
#include "game/screens/login/VHAccountController.h"

#include <optional>
#include <string>
#include <vector>

// The first screen of every run. It checks whether this version may still play, chooses a game server and signs the
// player in; a player without a team goes on to found one.
class LoginController : public NoRefreshView, public LoginScreen {
public:
	bool canShowScrollMessage() const override { return false; }
	void beforeAppQuit() override;
	void answerBackKey() override;

	void selectServer(const GameServer& server); // tapped in the list
	void handleLoginResult(const LoginResult& result);
	void hideNotice() override {} // the news stays in place when the screen changes its size
	void znSdkLoginCallback(const std::string& callbackMsg) override;

protected:
	void onStart() override;
	void onUpdate() override;

private:
	BIND(LoginController, versionLabel, serverLoadingLabel, serverNameLabel, accountRegistLabel, accountNameLabel,
		serversLayer, allServersGrid, lastLoginServersGrid, noTeamLabel, noticeLayer, newsWebView,
		updateGameVersionLayer, accountControllerVH, loginButton, accountButton, serversButton)
	HANDLERS(LoginController, doFastLogin, showGameServers, hideGameServers, gotoVHAccountPanel, doRegistOrLogin,
		goToUpdateVersion, closeNotice)

	void doFastLogin();
	void showGameServers();
	void hideGameServers();
	void gotoVHAccountPanel();
	void doRegistOrLogin();
	void goToUpdateVersion();
	void closeNotice();

	Routine checkVersion();
	Routine loadServers();
	Routine checkNews();
	void showNews();
	void refreshAccountText();
	Node* openLayer() const;

	std::optional<GameServer> _findGameServer(std::int64_t id) const;
	std::optional<GameServer> _getDefaultGameServer() const;
	void _changeCurrentServer(const std::optional<GameServer>& server);
	Routine _doShowGS(std::vector<GameServer> servers, Ref<Grid> grid);

	Ref<Label> versionLabel;
	Ref<Label> serverLoadingLabel; // until a server is chosen
	Ref<Label> serverNameLabel;
	Ref<Label> accountRegistLabel; // while no account is known here
	Ref<Label> accountNameLabel;
	Ref<Node> serversLayer;
	Ref<Grid> allServersGrid;
	Ref<Grid> lastLoginServersGrid; // where this player has a team
	Ref<Label> noTeamLabel;         // in place of an empty list
	Ref<Node> noticeLayer;
	Ref<WebView> newsWebView;
	Ref<Node> updateGameVersionLayer;
	Ref<VHAccountController> accountControllerVH;
	Ref<Button> loginButton, accountButton, serversButton;

	std::string gameUpdateUrl;
	std::vector<GameServer> allServers, lastLoginServers;
};
