#include "game/screens/login/LoginController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/services/MusicManager.h"
#include "game/data/App.h"
#include "game/data/device/AccountDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/responses/Login.h"
#include "game/platform/KtSdk.h"
#include "game/platform/PlatformManager.h"
#include "game/platform/PlatformUtil.h"

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Screen.h"
#include "engine/storage/Preferences.h"

#include <algorithm>
#include <iterator>

void LoginController::onStart() {
	versionLabel->setText(interfaceText("login.versionNum") + CurrentBundleVersion::version);
	serverLoadingLabel->setActive(true);
	serverNameLabel->node().parent()->setActive(false);
	start(checkVersion());
	MusicManager::Instance().changeToLoginBGM();
	accountControllerVH->loginCallback = {this, &LoginController::handleLoginResult};

	noticeLayer->setActive(false);
	start(checkNews());

	for (const auto& button : {accountButton, loginButton, serversButton}) button->setActive(false);
}

void LoginController::onUpdate() {
	refreshAccountText();
	openLayer() ? closeOnBackKey() : checkAndroidBackPress();
}

// The open layer that can be closed, or null.
Node* LoginController::openLayer() const {
	for (Node* layer : {noticeLayer.get(), serversLayer.get(), &accountControllerVH->node()})
		if (layer && layer->isActive()) return layer;
	return nullptr;
}

void LoginController::answerBackKey() {
	Node* const layer = openLayer();
	if (layer == noticeLayer)
		closeNotice();
	else if (layer == serversLayer)
		hideGameServers();
	else
		accountControllerVH->close();
}

// The version

Routine LoginController::checkVersion() {
	Answer<CheckVersionResponse> version(
		engine::formatText("{0}?channelId={1}", Net::URL_CHECK_VERSION, ChannelUtil::getChannelId()));
	co_await version;
	if (!version->success || !version->data) {
		engine::logWarning("error:" + version->message);
		MainController::instance().showAlert(
			version->message, interfaceText("common.confirm"), {this, &LoginController::checkVersion});
	} else if (CurrentBundleVersion::versionCode >= version->data->latestVersionCode) {
		co_await loadServers();
	} else {
		gameUpdateUrl = version->data->updateUrl;
		updateGameVersionLayer->setActive(true);
	}
}

void LoginController::goToUpdateVersion() {
	engine::logInfo("go to market to update game app. url=" + engine::loggedAddress(gameUpdateUrl));
	if (!gameUpdateUrl.empty()) return PlatformUtil::updateGameVersion(gameUpdateUrl);
	MainController::instance().showAlert(interfaceText("login.versionCheckFailed"), interfaceText("common.confirm"),
		{this, &LoginController::checkVersion});
}

// The game servers

Routine LoginController::loadServers() {
	updateGameVersionLayer->setActive(false);
	const auto account = DaoManager::accountDao->getAccount();
	FormFields form{
		{"platform", PlatformUtil::platFormType()},
		{"appVersion", CurrentBundleVersion::version},
		{"userId", account ? account->userId : ""},
	};
	Answer<ListGameServersResponse> list(Net::RETREVE_SERVER_URL, std::move(form));
	co_await list;
	if (!list->success || list->data.servers.empty()) {
		engine::logWarning("error:" + list->message);
		MainController::instance().showAlert(interfaceText("common.networkError"), interfaceText("common.confirm"),
			{this, &LoginController::loadServers});
		co_return;
	}
	allServers = list->data.servers;
	lastLoginServers = list->data.myServers;
	auto server = _findGameServer(engine::Preferences::getInt(VHConstanString::CURRRENT_SERVER));
	if (!server) server = _getDefaultGameServer();
	KtSdk::login();
	for (const auto& button : {accountButton, loginButton, serversButton}) button->setActive(true);
	_changeCurrentServer(server);
}

std::optional<GameServer> LoginController::_findGameServer(std::int64_t id) const {
	const auto found = std::ranges::find(allServers, id, &GameServer::id);
	return found == allServers.end() ? std::nullopt : std::optional(*found);
}

std::optional<GameServer> LoginController::_getDefaultGameServer() const {
	if (allServers.empty()) return std::nullopt;
	std::vector<GameServer> recommended;
	std::ranges::copy_if(
		allServers, std::back_inserter(recommended), [](const GameServer& server) { return server.statusCode == 1; });
	if (recommended.empty()) return allServers.front();
	return recommended[engine::Random::current().index(recommended.size())];
}

void LoginController::_changeCurrentServer(const std::optional<GameServer>& server) {
	if (!server) return;
	Net::Instance().chooseServer(*server);
	serverLoadingLabel->setActive(false);
	serverNameLabel->node().parent()->setActive(true);
	serverNameLabel->setText(server->name);
}

void LoginController::selectServer(const GameServer& server) {
	if (server.statusString() == GameServer::TextMaintenance) return;
	_changeCurrentServer(server);
	hideGameServers();
}

void LoginController::showGameServers() {
	serversLayer->setActive(true);
	noTeamLabel->setActive(lastLoginServers.empty());
	start("all servers", _doShowGS(allServers, allServersGrid));
	start("last servers", _doShowGS(lastLoginServers, lastLoginServersGrid));
}

void LoginController::hideGameServers() {
	serversLayer->setActive(false);
}

Routine LoginController::_doShowGS(std::vector<GameServer> servers, Ref<Grid> grid) {
	resetGrid(*grid);
	co_await nextFrame();
	for (const GameServer& server : servers)
		Layout::create<GameServerCell>("Prefabs/gameServerCell", &grid->node()).show(*this, server);
	grid->arrange();
}

// Signing in

void LoginController::doFastLogin() {
	engine::logInfo(">>>>>>doFastLogin");
	const LoginCallback callback{this, &LoginController::handleLoginResult};
	const auto account = DaoManager::accountDao->getAccount();
	// The account whose name is shown signs in again; all others go through the channel.
	if (account && account->isUserVH() && !account->username.empty())
		PlatformManager::getPlatformVh().doAutoLogin(callback);
	else
		PlatformManager::currentPlatform().doFastLogin(callback);
}

void LoginController::handleLoginResult(const LoginResult& result) {
	MainController::instance().handleLoginResult(result);
}

void LoginController::znSdkLoginCallback(const std::string& callbackMsg) {
	const auto user = PlatformZN::signedInUser(callbackMsg);
	if (!user) return;
	PlatformManager::getPlatformZN().loginWithCredentials(
		{this, &LoginController::handleLoginResult}, "username", *user);
}

void LoginController::gotoVHAccountPanel() {
	accountControllerVH->close();
	doRegistOrLogin();
}

void LoginController::doRegistOrLogin() {
	accountControllerVH->doRegistOrLogin(MainController::instance().accountText);
}

void LoginController::refreshAccountText() {
	const std::string unknown = interfaceText("login.regist");
	std::string& accountText = MainController::instance().accountText;
	if (accountText.empty()) {
		const auto account = DaoManager::accountDao->getAccount();
		accountText = account && !account->username.empty() ? account->decryptedUsername() : unknown;
	}
	const bool isKnown = accountText != unknown;
	accountRegistLabel->setActive(!isKnown);
	accountNameLabel->node().parent()->setActive(isKnown);
	(isKnown ? accountNameLabel : accountRegistLabel)->setText(accountText);
}

// The news board

Routine LoginController::checkNews() {
	Answer<NewsBoardResponse> news(
		engine::formatText("{0}?platform={1}", Net::URL_B_NEWS, PlatformUtil::platFormType()), Veil::none);
	co_await news;
	if (!noticeLayer) co_return;
	noticeLayer->setActive(news->success);
	if (news->success) showNews();
}

void LoginController::showNews() {
	constexpr float margin = 100, titleHeight = 80; // of the frame behind the page, in units
	const engine::Screen& screen = engine::Screen::current();
	const float unit = screen.unitsPerPixel();
	const float width = screen.width() / unit, height = engine::Screen::height / unit;
	const Vec2 frame = engine::Stage::current().findByTag("NewsBackground")->getAbove<Widget>()->size();
	const float free = height - (frame.y - margin) / unit;
	const int top = int(titleHeight / unit + free / 2);
	const int side = int(width - (frame.x - margin) / unit) / 2;
	newsWebView->setMargins(top, side, int(free) / 2, side);
	newsWebView->load(engine::formatText("{0}?platform={1}", Net::URL_LIST_NEWS, PlatformUtil::platFormType()));
}

void LoginController::closeNotice() {
	noticeLayer->setActive(false);
	noticeLayer->destroy();
}

void LoginController::beforeAppQuit() {
	if (noticeLayer && noticeLayer->isActive()) closeNotice();
}
