#include "TemporaryFolder.h"
#include "game/app/MainController.h"
#include "game/app/roles/HomeScreen.h"
#include "game/data/competition/LeagueDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/time/GameTime.h"

#include "engine/core/Stage.h"
#include "engine/storage/Files.h"

#include <gtest/gtest.h>

namespace {

struct Way {
	const char* button;
	const char* view;
	bool onTop = false; // of the home screen
};
constexpr Way ways[] = {
	{"stadium", "match"},
	{"play", "legendMatchChapter"},
	{"recruit", "recruit"},
	{"train", "train"},
	{"team", "team"},
	{"business", "business"},
	{"mailbox", "mail", true},
	{"vip", "rechargeView"},
	{"sign", "signView"},
	{"tasks", "dailyTaskRewardView", true},
	{"chat", "coseView", true},
	{"news", "newsView", true},
	{"sevenDays", "sevenDayLoginView", true},
	{"activity", "activityView"},
	{"firstRechargeButton", "firstRechargeView"},
	{"shop", "cashShop"},
	{"league", "leagueHome"},
	{"formation", "teamFormationView", true},
	{"equipment", "equipmentView"},
	{"bonds", "yuanfenDecorateView"},
	{"fragments", "synthetizeSpall"},
	{"devilTrain", "devilTrainHomeView"},
	{"endless", "endlessPveView"},
	{"pvp", "pvp"},
	{"bag", "propListView", true},
	{"friends", "friendView", true},
	{"handbook", "illustratedHandbookView"},
	{"ranking", "dataRankingView"},
	{"strategy", "strategyView", true},
	{"settings", "settingView", true},
};

// The real home screen, with empty screens wherever it leads.
class HomeScreen : public testing::Test {
protected:
	HomeScreen() : main(start()) { stage.frame(); }

	MainController& start() {
		engine::setDataFolder(folder.path());
		Layout::add("Prefabs/mainView/login", "<view class='BaseView'/>");
		for (const Way& way : ways)
			Layout::add(std::string("Prefabs/mainView/") + way.view, "<view class='BaseView'/>");
		return startGame();
	}
	void open() {
		ASSERT_TRUE(main.gotoView("welcome"));
		stage.frame();
	}
	Node& find(const std::string& name) {
		Node* node = main.currentView()->node().findBelow(name);
		if (!node) throw std::runtime_error("there is no " + name);
		return *node;
	}
	void click(const std::string& name) { find(name).get<Button>()->click(find(name)); }

	TemporaryFolder folder;
	engine::Stage stage;
	MainController& main;
};

TEST_F(HomeScreen, EachButtonLeadsToItsFeature) {
	for (const Way& way : ways) {
		open();
		click(way.button);
		EXPECT_EQ(main.currentView()->viewName, way.view) << way.button;
		EXPECT_EQ(main.views().size(), way.onTop ? 2u : 1u) << way.button;
	}
}

TEST_F(HomeScreen, ShowsWhatWaitsForThePlayer) {
	User user;
	user.id = 1;
	user.level = 60;
	user.friendUpdate = user.signedToday = true;
	user.rechargeCount = 10;
	user.loginRewardReceive = "1_1_1_1_1_1_1";
	DaoManager::userDao->insert(user);
	League league;
	league.id = 1;
	league.qualifierBeginTimeFormate = GameTime::instance().currentTime() + (2 * 60 + 5) * 60 + 30;
	league.finalEndTimeFormate = league.qualifierBeginTimeFormate.addDays(5);
	DaoManager::leagueDao->insert(league);
	open();

	const std::vector<std::pair<const char*, bool>> shown{{"friendRedPoint", true}, {"systemRedPoint", true},
		{"firstRechargeRedPoint", true}, {"signRedPoint", false}, {"mailReminder", false}, {"boxButton", false},
		{"leagueButton", true}};
	for (const auto& [name, active] : shown) EXPECT_EQ(find(name).isActive(), active) << name;
	EXPECT_EQ(find("leagueCountDown").get<Label>()->text(), "02:05");

	const auto isLit = [&](const char* button) { return find(button).get<Sprite>()->color == Color(); };
	EXPECT_TRUE(isLit("friends"));
	user.level = 1;
	DaoManager::userDao->update(user);
	main.currentView()->refreshAfterReload();
	EXPECT_FALSE(find("friendRedPoint").isActive()) << "friends aren't open yet";
	EXPECT_FALSE(isLit("friends"));

	user.receiveFirstRechargeReward = true;
	DaoManager::userDao->update(user);
	main.currentView()->refreshAfterReload();
	EXPECT_FALSE(find("firstRechargeRedPoint").isActive());
	click("firstRechargeButton");
	EXPECT_EQ(main.currentView()->viewName, "rechargeView");
}

} // namespace
