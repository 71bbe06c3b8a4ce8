#include "Fingers.h"
#include "Shell.h"

#include "game/data/player/UserDao.h"
#include "game/data/player/UserTutorialDao.h"
#include "game/match/pitch/MatchLessons.h"
#include "game/tutorial/TutorialScript.h"
#include "game/tutorial/TwoRectCollider.h"

namespace {

constexpr std::int32_t ordered = 0, free_ = 2;

// Leads from the home screen to the team, and explains something there.
class WayToTheTeam : public TutorialScript {
protected:
	Routine play() override {
		co_await press("way").on("welcome").topRight("tutorial_1_1").smallFinger(0, 5).then([] { deeds += "step "; });
		co_await show("thing").bottomLeft("tutorial_1_2");
		_endTutorial(true);
	}

public:
	static inline std::string deeds; // in their order

private:
	COMPONENT(WayToTheTeam)
};

class OneWord : public TutorialScript {
protected:
	Routine play() override {
		co_await say().topRight("tutorial_1_1");
		_endTutorial(true);
	}

private:
	COMPONENT(OneWord)
};

class BrokenScript : public TutorialScript {
protected:
	Routine play() override {
		co_await say().topRight("tutorial_1_1").on("welcome");
		throw std::runtime_error("there is nobody to play with");
	}
	void onLateUpdate() override { node().findBelow("catcher")->getBelow<TouchArea>()->click(node()); }

private:
	COMPONENT(BrokenScript)
};

// Asks for something that can't be done.
class ImpossibleDrag : public TutorialScript {
protected:
	Routine play() override {
		co_await drag([] { return tagged("way"); }, [] { return tagged("goal"); }, "", [] { return false; });
	}

private:
	COMPONENT(ImpossibleDrag)
};

// The home screen, whose button leads to the team.
class Home : public BaseView {
	HANDLERS(Home, toTeam)
	void toTeam() {
		WayToTheTeam::deeds += "own ";
		MainController::instance().gotoView("team");
	}
};

class Tutorials : public ShellTest {
protected:
	Tutorials() {
		WayToTheTeam::deeds.clear();
		Layout::add("Prefabs/mainView/welcome",
			"<view class='Home'><row at='-200 0'><button name='first' size='80 80'/>"
			"<button name='way' tag='way' size='80 80' click='toTeam'/><button name='last' tag='goal' size='80 "
			"80'/></row></view>");
		Layout::add("Prefabs/mainView/team",
			"<view class='BaseView'><button name='thing' tag='thing' seenFirst='true' size='80 80'/></view>");
		Layout::add("Prefabs/tutorial/tutorial_3", "<include file='Prefabs/tutorial/layer' class='WayToTheTeam'/>");
		User user;
		user.id = 1;
		user.level = 3;
		DaoManager::userDao->insert(user);
		main.gotoView("welcome");
		frames(1);
	}
	~Tutorials() override { main.closeTutorial(); }

	void offer(std::int32_t type, std::int32_t mainType) {
		UserTutorial row;
		row.id = type + 1;
		row.tutorialType = type;
		row.mainType = mainType;
		DaoManager::userTutorialDao->insert(row, 1);
	}
	void begin() {
		main.openTutorial();
		frames(6);
	}
	bool finished(std::int32_t type) { return DaoManager::userTutorialDao->getByTutorialType(type, 1)->finished; }
	static Node& find(const std::string& name) { return *engine::Stage::current().findByName(name); }
	static void tap(const std::string& name) { fingers::tap(find(name).worldPosition()); }
};

TEST_F(Tutorials, TheFirstInOrderGoesBeforeTheOthersAndOneWithoutAScriptBlocksNothing) {
	offer(0, ordered); // always due, but nobody has written it
	offer(7, free_);   // needs a level that the player hasn't reached
	offer(3, free_);
	begin();
	EXPECT_TRUE(main.tutorialController->isDoingTask());
	EXPECT_TRUE(main.tutorialController->isEnabled());
	EXPECT_FALSE(finished(0));
}

TEST_F(Tutorials, AStepLetsOnlyItsControlBePressedAndPutsItBackBeforeTheControlActs) {
	offer(3, free_);
	const Vec3 beside = find("last").worldPosition();
	begin();
	EXPECT_EQ(find("last").worldPosition(), beside) << "nothing moves up";
	const Vec3 place = find("way").worldPosition();
	EXPECT_TRUE(main.tutorialController->holdsScreen());
	tap("last");
	press(engine::Key::Escape);
	EXPECT_EQ(shown(), std::vector<std::string>{"welcome"});
	EXPECT_EQ(find("way").worldPosition(), place);

	frames(9); // a tap of its own, not the second half of a double tap
	tap("way");
	EXPECT_EQ(WayToTheTeam::deeds, "step own ");
	frames(130);
	tap("thing"); // it is only shown: a tap anywhere goes on
	frames(4);
	EXPECT_TRUE(finished(3));
	EXPECT_FALSE(main.tutorialController->isDoingTask());
	EXPECT_EQ(find("thing").parent(), &main.currentView()->node());
	frames(12);
	EXPECT_TRUE(engine::Touch::current().isTooEarly(Vec2(find("thing").worldPosition()))) << "they may tap on";
}

TEST_F(Tutorials, AResultIsEnjoyedAndItsEventReadBeforeAnybodySpeaks) {
	for (const char* screen : {"gameResultView", "eventTriggerView"})
		Layout::add(std::string("Prefabs/mainView/") + screen, "<view class='BaseView'/>");
	offer(3, free_);
	main.gotoView("gameResultView");
	main.openTutorial();
	frames(4 * 30);
	main.popView("eventTriggerView");
	frames(10 * 30);
	EXPECT_FALSE(main.tutorialController->isDoingTask());
	press(engine::Key::Escape);
	frames(20);
	EXPECT_FALSE(main.tutorialController->isDoingTask());
	frames(20);
	EXPECT_TRUE(main.tutorialController->isDoingTask());
}

TEST_F(Tutorials, TheVeryNextPressAfterALessonInTheMatchCounts) {
	Layout::add("Prefabs/mainView/qiuchangView", "<view class='BaseView'/>");
	Layout::add("Prefabs/tutorial/tutorial_20", "<include file='Prefabs/tutorial/layer' class='OneWord'/>");
	offer(20, UserTutorial::DURING_MATCH);
	main.gotoView("qiuchangView");
	begin();
	zuqiu::MatchLessons::current().updateJiasuState(true);
	frames(20);
	EXPECT_TRUE(main.tutorialController->isDoingTask());
	tap("qiuchangView");
	frames(4);
	EXPECT_TRUE(finished(20));
	EXPECT_FALSE(engine::Touch::current().isTooEarly({}));
}

TEST_F(Tutorials, APlayerWhoseScreenHasGoneIsFreeUntilItComesBack) {
	offer(3, free_);
	begin();
	main.gotoView("team"); // not by a tap
	frames(10);
	EXPECT_FALSE(main.tutorialController->holdsScreen());
	main.gotoView("welcome");
	frames(6);
	EXPECT_TRUE(main.tutorialController->holdsScreen());
	tap("way");
	EXPECT_EQ(shown(), std::vector<std::string>{"team"});
}

TEST_F(Tutorials, TheScreenDoesNotLightUpBetweenLessonsNorWhileAnAnswerIsAwaited) {
	Layout::add("Prefabs/tutorial/tutorial_0", "<include file='Prefabs/tutorial/layer' class='OneWord'/>");
	offer(0, ordered);
	offer(3, free_);
	begin();
	const auto staysDark = [&](int count) {
		for (int frame = 0; frame < count; ++frame, frames(1))
			if (!main.tutorialController->holdsScreen()) return false;
		return true;
	};
	tap("welcome");
	EXPECT_TRUE(staysDark(12));
	EXPECT_TRUE(finished(0));
	tap("way");
	const Veil answer;
	EXPECT_TRUE(staysDark(30));
}

TEST_F(Tutorials, AScriptThatBreaksOffIsClosedAndCountsAsUnread) {
	Layout::add("Prefabs/tutorial/tutorial_3", "<include file='Prefabs/tutorial/layer' class='BrokenScript'/>");
	offer(3, free_);
	begin();
	EXPECT_FALSE(main.tutorialController->isDoingTask());
	EXPECT_FALSE(finished(3));
}

TEST_F(Tutorials, WhoeverCannotDoWhatIsAskedIsFreeAfterAMinute) {
	Layout::add("Prefabs/tutorial/tutorial_3", "<include file='Prefabs/tutorial/layer' class='ImpossibleDrag'/>");
	offer(3, free_);
	begin();
	EXPECT_TRUE(main.tutorialController->holdsScreen());
	frames(60 * 30);
	EXPECT_FALSE(main.tutorialController->holdsScreen());
}

TEST_F(Tutorials, TwoOpeningsLetTouchesThroughAndNothingElseDoes) {
	auto& collider = Layout::create<TwoRectCollider>("Prefabs/tutorial/twoRectCollider");
	collider.rect1 = {-300, -50, 160, 100};
	collider.rect2 = {100, 0, 160, 100};
	collider.refreshCollider();
	const auto passes = [&](Vec2 place) {
		return !engine::Touch::current().at(place)->node().isBelow(collider.node());
	};
	for (const Vec2 open : {Vec2{-299, -49}, Vec2{-141, 49}, Vec2{101, 1}, Vec2{259, 99}}) EXPECT_TRUE(passes(open));
	for (const Vec2 closed : {Vec2{-301, 0}, Vec2{-200, 51}, Vec2{-200, -51}, Vec2{0, 0}, Vec2{200, -1}, Vec2{690, 0}})
		EXPECT_FALSE(passes(closed));
}

} // namespace
