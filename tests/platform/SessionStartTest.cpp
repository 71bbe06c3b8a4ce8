#include "Login.h"

#include "game/app/VHConstanString.h"
#include "game/app/roles/LoadingProgressScreen.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/device/AccountDao.h"
#include "game/data/player/UserDao.h"
#include "game/platform/PlatformManager.h"

namespace {

class SessionStart : public LoginTest {
public:
	void logIn() {
		serve();
		PlatformManager::currentPlatform().doLogin(told(), "anna", "token", "Anna");
		frames(300);
	}
};

TEST_F(SessionStart, LoadsWhatIsOldAndWhatComesAfterIt) {
	const std::string all = "/player/userInfo.html /player/refreshUserInfo.html";
	const std::string activities = "/player/activityInfo.html " + all;
	const struct {
		const char* name;
		std::function<void(LoginResponseData&)> differ;
		std::string loads;
	} cases[] = {
		{"nothing", [](auto&) {}, "/player/refreshUserInfo.html"},
		{"nine changes", [](auto& server) { server.version += 9; }, "/player/refreshUserInfo.html"},
		{"ten changes", [](auto& server) { server.version += 10; }, all},
		{"another player", [](auto& server) { server.userId = 8; }, all},
		{"activities", [](auto& server) { server.activityVersion += 1; }, activities},
		{"rewards", [](auto& server) { server.rewardVersion += 1; }, "/player/rewardInfo.html " + activities},
	};
	const LoginResponseData same = login.data;
	for (const auto& one : cases) {
		SCOPED_TRACE(one.name);
		login.data = same;
		one.differ(login.data);
		DaoManager::userDao->clear();
		DaoManager::userDao->insert(*player.data.user);
		answers.clear();
		results.clear();
		logIn();
		EXPECT_EQ(asked(), one.loads);
		ASSERT_EQ(results.size(), 1u);
		EXPECT_TRUE(results[0].success && results[0].userInit) << results[0].errorMessage;
		EXPECT_EQ(main.currentView()->viewName, "login"); // the loading screen has closed
	}
}

TEST_F(SessionStart, AServerThatIsDownAtAnyStepEndsTheLoginOnce) {
	login.data.rewardVersion += 1;
	for (const char* path : {"/channelLogin.html", "/enter", "/player/rewardInfo.html", "/player/activityInfo.html",
			 "/player/userInfo.html", "/player/refreshUserInfo.html"}) {
		SCOPED_TRACE(path);
		answers = {{path, {"", 500}}};
		results.clear();
		main.showToastMessage("-");
		logIn();
		ASSERT_EQ(results.size(), 1u);
		EXPECT_FALSE(results[0].success);
		EXPECT_EQ(main.lastToast(), engine::interfaceText("request.network.error"));
		EXPECT_EQ(main.currentView()->viewName, "login");
		auto version = DaoManager::gameDataVersionDao->getGameDataVersion().value();
		version.rewardVersion = 0; // whatever was stored, the next round loads it again
		DaoManager::gameDataVersionDao->update(version);
	}
}

TEST_F(SessionStart, ASecondAttemptReplacesTheFirst) {
	serve();
	for (int i = 0; i < 2; ++i) PlatformManager::currentPlatform().doLogin(told(), "anna", "token", "Anna");
	frames(60);
	ASSERT_EQ(results.size(), 2u);
	EXPECT_NE(results[0].success, results[1].success);
	EXPECT_EQ(asked(), "/player/refreshUserInfo.html");
}

TEST_F(SessionStart, ANewPlayerHasNothingToLoad) {
	login.data.userInit = false;
	logIn();
	EXPECT_EQ(asked(), "");
	ASSERT_EQ(results.size(), 1u);
	EXPECT_TRUE(results[0].success && !results[0].userInit);
	const Account account = DaoManager::accountDao->getAccount().value();
	EXPECT_EQ(account.userPlatform + account.userId + account.uid, "CHANNEL7anna");
}

TEST_F(SessionStart, CredentialsGoToNoOtherHost) {
	// Appended to "http://127.0.0.1:PORT", it leads to whatever host follows the "@".
	answers["/channelLogin.html"] = {
		R"({"success":true,"data":{"lt":"t","url":"@127.0.0.1:)" + Net::Instance().casPort + R"(/elsewhere"}})"};
	logIn();
	ASSERT_EQ(results.size(), 1u);
	EXPECT_FALSE(results[0].success);
	EXPECT_EQ(requests.size(), 1u);
}

TEST_F(SessionStart, OnlyALoginCodeOpensAnAccountOfTheGamesOwn) {
	login.code = VHResponse::CODE_SUCCESS;
	serve();
	PlatformManager::getPlatformVh().doLogin(told(), "a@b.cc", "secret1", "");
	frames(100);
	ASSERT_EQ(results.size(), 1u);
	EXPECT_EQ(results[0].errorMessage, engine::interfaceText("login.error.network.error"));
	EXPECT_EQ(DaoManager::accountDao->getAccount()->username, "");
}

TEST_F(SessionStart, TheLoadingScreenWaitsForASlowServer) {
	main.showLoadingProgress(
		{&main, "end", [](const LoginCallback& callback, const auto& result) { callback(result); }}, told());
	main.changeLoadingSpeed(LoadingProgressScreen::SPEED_MID);
	frames(20 * 30);
	ASSERT_EQ(main.currentView()->viewName, "loadingViewProgress");
	EXPECT_TRUE(results.empty());
	main.loadingProgressFinish({.success = true});
	std::string percent;
	for (int i = 0; i < 60 && results.empty(); ++i) {
		percent = main.currentView()->node().findBelow("sliderPercent")->get<Label>()->text();
		frames(1);
	}
	EXPECT_EQ(results.size(), 1u);
	EXPECT_EQ(percent, "100%");
	EXPECT_EQ(main.currentView()->viewName, "login");
}

TEST_F(SessionStart, AnEndedSessionLeadsToTheLoginScreen) {
	main.gotoView("welcome");
	answers["/player/refreshUserInfo.html"] = {R"({"success":false,"code":2,"message":"Log in again."})"};
	PlatformManager::currentPlatform().refreshUserInfo(told());
	frames(20);
	EXPECT_EQ(main.currentView()->viewName, "login");
	EXPECT_EQ(results.size(), 1u);
}

} // namespace
