#include "TemporaryFolder.h"
#include "game/app/MainController.h"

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

// Opens the real home screen, with empty screens wherever it leads.
TEST(HomeScreen, EachButtonLeadsToItsFeature) {
	const TemporaryFolder folder;
	engine::setDataFolder(folder.path());
	engine::Stage stage;
	Layout::add("Prefabs/mainView/login", "<view class='BaseView'/>");
	for (const Way& way : ways) Layout::add(std::string("Prefabs/mainView/") + way.view, "<view class='BaseView'/>");
	MainController& main = startGame();
	stage.frame();
	for (const Way& way : ways) {
		ASSERT_TRUE(main.gotoView("welcome"));
		stage.frame();
		Node* button = main.currentView()->node().findBelow(way.button);
		ASSERT_TRUE(button && button->get<Button>()) << way.button;
		button->get<Button>()->click(*button);
		EXPECT_EQ(main.currentView()->viewName, way.view) << way.button;
		EXPECT_EQ(main.views().size(), way.onTop ? 2u : 1u) << way.button;
	}
}

} // namespace
