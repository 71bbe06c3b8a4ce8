#include "Login.h"

#include "game/data/config/GameDataVersionDao.h"
#include "game/data/player/UserDao.h"

LoginTest::LoginTest() : main(start()) {
	frames(2);
	const GameDataVersion versions = DaoManager::gameDataVersionDao->getGameDataVersion().value();
	User user;
	user.id = login.data.userId = 7;
	user.version = login.data.version = 50;
	user.piantou = login.data.userInit = true;
	login.code = VHResponse::CODE_LOGIN_SUCCESS;
	login.data.userPlatform = "CHANNEL";
	login.data.uid = "anna";
	user.gameDataVersion = login.data.gameDataVersion = versions.dataVersion;
	user.rewardVersion = login.data.rewardVersion = rewards.data.rewardVersion = versions.rewardVersion;
	user.activityVersion = login.data.activityVersion = activities.data.activityVersion = versions.activityVersion;
	user.newsVersion = login.data.newsVersion = versions.newsVersion;
	DaoManager::userDao->insert(user);
	player.data.user = user;
	refresh.data.changeResult = DataChangeResponseData(user);
	++refresh.data.changeResult->user->version; // each change counts
	refresh.data.systemTime = "2030-03-04 10:00:00";
}

MainController& LoginTest::start() {
	engine::setDataFolder(folder.path());
	for (const char* view : {"login", "welcome", "teamInit"})
		Layout::add(std::string("Prefabs/mainView/") + view, "<view class='NoRefreshView'/>");
	return startGame();
}

void LoginTest::serve() {
	PreLoginResponse ticket;
	ticket.data.lt = "ticket";
	ticket.data.url = "/enter";
	serve("/channelLogin.html", ticket);
	serve("/login.html", ticket);
	serve("/enter", login);
	serve("/player/rewardInfo.html", rewards);
	serve("/player/activityInfo.html", activities);
	serve("/player/userInfo.html", player);
	serve("/player/refreshUserInfo.html", refresh);
}

LoginCallback LoginTest::told() {
	return {&main, "told", [this](const LoginResult& result) { results.push_back(result); }};
}

std::string LoginTest::asked() {
	std::string paths;
	for (const std::string& request : std::exchange(requests, {})) {
		const std::string path = request.substr(0, request.find(' '));
		if (path != "/channelLogin.html" && path != "/enter") paths += (paths.empty() ? "" : " ") + path;
	}
	return paths;
}
