#include "Shell.h"

#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/overlays/HelpView.h"
#include "game/app/services/ForwardUtil.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/UserDao.h"
#include "game/net/VHResponse.h"

#include "engine/core/Log.h"
#include "engine/storage/Database.h"

namespace {

using Names = std::vector<std::string>;

class ScreenStack : public ShellTest {};

TEST_F(ScreenStack, KeepsTwoScreensInSightAboveTheBase) {
	main.gotoView("team");
	for (const char* view : {"popOne", "popTwo", "popThree"}) main.popView(view);
	EXPECT_EQ(shown(), (Names{"team", "popTwo", "popThree"}));
	main.currentView()->_clickClose();
	EXPECT_EQ(shown(), (Names{"team", "popOne", "popTwo"}));
	EXPECT_EQ(main.navigation().names(), (Names{"welcome", "team"}));
}

TEST_F(ScreenStack, ClosingABaseScreenLeadsBack) {
	main.gotoView("team");
	main.gotoView("footballerList");
	main.popView("popOne");
	main.gotoView("team");
	EXPECT_EQ(shown(), Names{"team"});
	main.currentView()->_clickClose();
	EXPECT_EQ(shown(), Names{"welcome"});
}

TEST_F(ScreenStack, AFeatureOpensAtItsTeamLevel) {
	GameData tunables = DaoManager::gameDataDao->getGameData().value();
	tunables.fbListActiveLevel = 5;
	DaoManager::gameDataDao->update(tunables);
	main.gameTablesChanged();
	User user;
	user.id = 7;
	for (user.level = 4; user.level <= 5; ++user.level) {
		DaoManager::userDao->clear();
		DaoManager::userDao->insert(user);
		EXPECT_EQ(main.gotoView("footballerList"), user.level == 5);
		EXPECT_EQ(main.popView("footballerList"), user.level == 5);
		EXPECT_EQ(main.dialog().isActive(), user.level == 4);
	}
}

TEST_F(ScreenStack, AnUnknownNameChangesNothing) {
	engine::LogCapture log;
	main.gotoView("team");
	main.popView("popOne");
	EXPECT_FALSE(main.gotoView("../../etc/passwd"));
	EXPECT_FALSE(main.popView("nowhere"));
	EXPECT_EQ(shown(), (Names{"team", "popOne"}));
	EXPECT_TRUE(log.contains("nowhere"));
}

TEST_F(ScreenStack, TheBackKeyClosesTheTopScreenOnly) {
	main.gotoView("team");
	main.popView("popOne");
	main.popView("popTwo");
	frames(1);
	press(engine::Key::Escape);
	EXPECT_EQ(shown(), (Names{"team", "popOne"}));
}

TEST_F(ScreenStack, TheBackKeyAnswersAnOpenQuestionWithNo) {
	int answer = 0;
	main.gotoView("team");
	main.popView("popOne");
	main.showConfirm("Sell him?", {&main, "yes", [&] { answer = 1; }}, {&main, "no", [&] { answer = 2; }});
	frames(1);
	press(engine::Key::Escape);
	EXPECT_EQ(answer, 2);
	EXPECT_EQ(shown(), (Names{"team", "popOne"}));

	main.showConfirm("Sell him?", {});
	frames(1);
	engine::Keys::current().down(engine::Key::Escape);
	engine::Keys::current().up(engine::Key::Escape);
	frames(1);
	EXPECT_FALSE(main.dialog().isActive());
	EXPECT_TRUE(main.isAnythingToAnswer()) << "no screen takes the press that came in the same slow frame";
	frames(1);
	EXPECT_FALSE(main.isAnythingToAnswer());
}

TEST_F(ScreenStack, TheBackKeyClosesWhatIsToBeReadBeforeAnythingElse) {
	int answers = 0;
	main.gotoView("team");
	main.popView("popOne");
	main.showConfirm("Sell him?", {}, {&main, "no", [&] { ++answers; }});
	main.showHelpView(RuleTypeView::TRAIN);
	main.showDescription("Coins", "", "Buy things.");
	frames(3);
	for (int read = 0; read < 2; ++read) {
		press(engine::Key::Escape);
		EXPECT_EQ(answers, 0);
	}
	press(engine::Key::Escape);
	EXPECT_EQ(answers, 1);
	EXPECT_EQ(shown(), (Names{"team", "popOne"}));
}

TEST_F(ScreenStack, TheBackKeyWaitsForARequestUnderWay) {
	main.gotoView("team");
	main.popView("popOne");
	Veil veil;
	frames(1);
	press(engine::Key::Escape);
	EXPECT_EQ(shown(), (Names{"team", "popOne"}));
	veil.lift();
	press(engine::Key::Escape);
	EXPECT_EQ(shown(), Names{"team"});
}

// A handler that leads elsewhere must not close the screen that it opens.
TEST_F(ScreenStack, ACloseHandlerMayOpenAnotherScreen) {
	main.gotoView("team");
	main.popView("popOne", {&main, "go on", [&] { main.popView("popTwo"); }});
	main.currentView()->_clickClose();
	EXPECT_EQ(shown(), (Names{"team", "popTwo"}));
	main.popView("popOne", {&main, "go home", [&] { main.gotoView("welcome"); }});
	main.currentView()->_clickClose();
	EXPECT_EQ(shown(), Names{"welcome"});
	EXPECT_EQ(main.currentView()->viewName, "welcome");
}

TEST_F(ScreenStack, AFeatureOpensOverTheScreenItBelongsTo) {
	const std::pair<const char*, Names> cases[] = {
		{"update", {"train", "update"}},
		{"achievementView", {"team", "achievementView"}},
		{"recruit", {"recruit"}},
	};
	for (const char* view : {"train", "update", "achievementView", "recruit"})
		Layout::add(std::string("Prefabs/mainView/") + view, "<view class='BaseView'/>");
	for (const auto& [feature, screens] : cases) {
		main.gotoView("team");
		ForwardUtil::forward(feature);
		EXPECT_EQ(shown(), screens);
	}
}

TEST_F(ScreenStack, TheScreenThatAFeatureBelongsToMayOpenBeforeIt) {
	GameData tunables = DaoManager::gameDataDao->getGameData().value();
	tunables.businessActiveLevel = 3;
	tunables.auctionActiveLevel = 8;
	DaoManager::gameDataDao->update(tunables);
	main.gameTablesChanged();
	for (const char* view : {"business", "auctionView"})
		Layout::add(std::string("Prefabs/mainView/") + view, "<view class='BaseView'/>");
	User user;
	user.id = 7;
	const std::pair<std::int32_t, Names> cases[] = {{2, {"team"}}, {3, {"business"}}, {8, {"business", "auctionView"}}};
	for (const auto& [level, screens] : cases) {
		user.level = level;
		DaoManager::userDao->clear();
		DaoManager::userDao->insert(user);
		main.gotoView("team");
		ForwardUtil::forward("auctionView");
		EXPECT_EQ(shown(), screens);
		EXPECT_EQ(main.dialog().isActive(), level < 8) << "the player is told";
	}
}

// Otherwise only half of the answer would count, and the next one would mix with the rest.
TEST_F(ScreenStack, AGameThatComesBackLetsAnAnswerBeStoredToItsEnd) {
	const auto answer = std::make_shared<VHResponse>();
	main.start(answer->openTransaction());
	frames(2);
	main.applicationResume();
	frames(30);
	EXPECT_TRUE(engine::Database::current().inTransaction());
	answer->rollBack();
	frames(10);
	EXPECT_FALSE(engine::Database::current().inTransaction());
}

} // namespace
