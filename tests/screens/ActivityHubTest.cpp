#include "Shell.h"

#include "engine/audio/Audio.h"
#include "engine/storage/Database.h"
#include "game/app/activities/ActivityTabView.h"
#include "game/app/services/ForwardUtil.h"
#include "game/data/activity/ActivityDao.h"
#include "game/data/player/UserDao.h"

namespace {

// The real hub, with empty pages. One activity runs.
class ActivityHubTest : public ShellTest {
protected:
	ActivityHubTest() {
		for (const char* page : {"qiutanShopView", "footballerTradeView", "labView", "activityUpgradeView"})
			Layout::add(std::string("Prefabs/mainView/") + page, "<node class='ActivityTabView'/>");
		User user;
		user.id = 1;
		user.level = 5;
		DaoManager::userDao->insert(user);
		engine::Database::current().execute("delete from Activity");
		Activity levels;
		levels.id = 2;
		levels.name = "Level Up";
		levels.typeName = Activity::UPGRADE_TYPE;
		levels.startDateTime = engine::DateTime(2000, 1, 1);
		levels.endDateTime = engine::DateTime(2099, 1, 1);
		DaoManager::activityDao->insert(levels);
	}
	void forward(const std::string& view) {
		ForwardUtil::forward(view);
		frames(2);
	}
	// The captions of all tabs, the open one in brackets.
	std::string tabs() const {
		std::string all;
		for (const ActivityTabCell* tab : main.views().front()->node().getAllBelow<ActivityTabCell>()) {
			const bool open = tab->node().findBelow("selectedObject")->isActive();
			all += open ? "[" + tab->caption() + "] " : tab->caption() + " ";
		}
		return all;
	}
	void tapTab(std::size_t index) { main.views().front()->node().getAllBelow<ActivityTabCell>()[index]->clickTab(); }
};

TEST_F(ActivityHubTest, OpensTheSoulShopOrThePageThatWasAskedFor) {
	forward("activityView");
	EXPECT_EQ(tabs(), "[Soul shop] Healing Lab Level Up ");
	EXPECT_EQ(shown(), (std::vector<std::string>{"activityView", "qiutanShopView"}));
	forward("footballerTradeView"); // shares the scout's tab
	EXPECT_EQ(tabs(), "[Soul shop] Healing Lab Level Up ");
	EXPECT_EQ(shown(), (std::vector<std::string>{"activityView", "footballerTradeView"}));
	forward("labView");
	EXPECT_EQ(tabs(), "Soul shop Healing [Lab] Level Up ");
}

TEST_F(ActivityHubTest, ATabOpensItsPageInPlaceOfTheOldOneAndAWithdrawnOneLeadsHome) {
	forward("activityView");
	tapTab(3);
	EXPECT_EQ(shown(), (std::vector<std::string>{"activityView", "activityUpgradeView"}));
	EXPECT_EQ(main.currentViewAs<ActivityTabView>()->activityId, 2);
	tapTab(1);
	EXPECT_EQ(tabs(), "Soul shop [Healing] Lab Level Up ");
	main.views().front()->node().get<ActivityHub>()->showTab(3, "a page that doesn't exist");
	frames(2);
	EXPECT_EQ(tabs(), "Soul shop Healing Lab Level Up ");
	engine::Database::current().execute("delete from Activity");
	tapTab(3);
	EXPECT_EQ(shown(), std::vector<std::string>{"welcome"});
}

TEST_F(ActivityHubTest, TheBackKeyClosesTheHubWithItsPage) {
	forward("activityView");
	press(engine::Key::Escape);
	EXPECT_EQ(shown(), std::vector<std::string>{"welcome"});
}

// The music has stopped for the sounds of the match's result.
TEST_F(ActivityHubTest, TheMusicBeginsAgainForWhoComesFromAMatchToItsEvent) {
	main.popView("eventTriggerView");
	frames(1);
	engine::Audio::stopAll();
	Node& go = *main.currentView()->node().findBelow("go");
	go.get<Button>()->click(go);
	EXPECT_EQ(engine::Audio::playing().size(), 1u);
}

} // namespace
