#include "Fingers.h"
#include "Shell.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/User.h"
#include "game/data/player/UserDao.h"
#include "game/opening/DianfengzhizhanView.h"
#include "game/opening/PiantouView.h"
#include "game/opening/match/TJieshuo.h"
#include "game/opening/match/TQiu.h"
#include "game/opening/match/TQiuyuan.h"

#include <set>

namespace {

class GreatMatch : public ShellTest {
protected:
	GreatMatch() {
		User user;
		user.id = 1;
		user.teamName = "Rovers";
		DaoManager::userDao->insert(user);
	}

	// As if the comic before it had been skipped.
	void begin() {
		main.gotoView(VHConstanString::VIEW_PIANTOU);
		engine::Touch::current() = {}; // what was pressed before was for another match
		auto& view = *main.currentViewAs<PiantouView>();
		view.generateDianfengzhizhan();
		view.endManhua1();
		match = view.dianfengzhizhanView->qiuchang;
		frames(1);
		view.node().findBelow("nextObject")->parent()->destroy();
	}
	void playTo(int step) {
		while (match->stepIndex < step) frames(1);
	}
	static Vec2 placeOf(const char* name) { return engine::Stage::current().findByName(name)->worldPosition(); }

	Ref<zuqiu::TQiuchang> match;
};

TEST_F(GreatMatch, EverybodyReachesAKeyframeAtItsTime) {
	begin();
	playTo(400);
	constexpr float tolerance = 10; // less than a step
	for (int keyframes = 0; keyframes < 3;) {
		const float time = match->nextTime;
		const std::vector<Vec3> places = match->nextPs;
		frames(1);
		if (match->nextTime == time) continue;
		++keyframes;
		EXPECT_NEAR(match->time, time, 0.04);
		for (std::size_t i = 0; i < match->qiuyuan.size(); ++i)
			EXPECT_LT(engine::distance(match->qiuyuan[i]->position(), places[i]), tolerance) << i;
		EXPECT_LT(engine::distance(match->qiu->position(), places.back()), tolerance);
	}

	match->stop = true;
	const double time = match->time;
	const Vec3 ball = match->qiu->position();
	frames(5);
	EXPECT_EQ(match->time, time);
	EXPECT_EQ(match->qiu->position(), ball);
}

TEST_F(GreatMatch, ControlsDoNothingUntilItIsTheUsersTurn) {
	begin();
	playTo(500);
	const auto sprints = [&] { return !match->qiuyuan[9]->qiuyuanModel->skillModels.empty(); };
	match->colliderView->setActive(false);
	match->stop = true;
	for (const char* control : {"shemenButton", "skillButton", "jiasuButton"}) {
		fingers::down(placeOf(control));
		EXPECT_TRUE(match->stop && !sprints()) << control;
		fingers::up(placeOf(control));
	}
	EXPECT_EQ(match->stepIndex, 500);

	match->stop = false;
	playTo(900);
	frames(2);
	const double time = match->time;
	frames(5);
	EXPECT_EQ(match->time, time) << "the match waits for him";
	fingers::down(placeOf("jiasuButton"));
	frames(5);
	EXPECT_TRUE(sprints());
	EXPECT_FALSE(match->tipContainer->getBelow<zuqiu::TJieshuo>()->isActive());
	EXPECT_GT(match->time, time);
	fingers::up(placeOf("jiasuButton"));
	EXPECT_TRUE(match->stop && !sprints());
	EXPECT_TRUE(match->tipContainer->getBelow<zuqiu::TJieshuo>()->isActive()) << "they may not have known to hold it";
}

TEST_F(GreatMatch, CanBeLeftAtAnyMoment) {
	for (const int step : {0, 100, 200, 610, 900}) {
		begin();
		playTo(step);
		fingers::tap(placeOf("skip"));
		frames(2);
		EXPECT_EQ(main.currentView()->viewName, "welcome") << step;
		EXPECT_FALSE(match) << step;
		EXPECT_TRUE(DaoManager::userDao->currentUser()->piantou);
	}
}

TEST_F(GreatMatch, TellsItsWholeStoryInNinetyMinutes) {
	std::set<int> steps;
	std::vector<std::string> scores;
	const auto playOnTo = [&](int step) {
		for (int frame = 0; frame < 2000 && match && match->stepIndex < step; ++frame) {
			frames(1);
			steps.insert(match->stepIndex);
			const std::string score = match->myScoreLabel->text() + ":" + match->opponentScoreLabel->text();
			if (scores.empty() || scores.back() != score) scores.push_back(score);
		}
		ASSERT_EQ(match->stepIndex, step);
	};
	const struct {
		int step;
		const char* control;
	} turns[] = {{900, "jiasuButton"}, {1200, "shemenButton"}, {5100, "skillButton"}, {5600, "shemenButton"},
		{10900, "skillButton"}, {12900, "skillButton"}, {13800, "skillButton"}};

	begin();
	for (const auto& turn : turns) {
		playOnTo(turn.step);
		frames(30);
		EXPECT_EQ(match->stepIndex, turn.step) << "waits for the user";
		const Vec2 finger = match->tipContainer->children().back()->worldPosition();
		EXPECT_LT(engine::distance(finger, placeOf(turn.control)), 15) << turn.step;
		fingers::down(placeOf(turn.control));
		if (turn.step == 900) playOnTo(1000);
		fingers::up(placeOf(turn.control));
	}
	playOnTo(14100);

	EXPECT_EQ(steps.size(), 143) << "all but the first";
	EXPECT_EQ(scores, (std::vector<std::string>{"0:0", "1:0", "1:1", "2:1", "2:2"}));
	EXPECT_EQ(match->timeLabel->text(), "90:00");
	frames(2);
	EXPECT_FALSE(match);
	EXPECT_FALSE(SceneParameters::is_PIANTOU_1) << "the second comic follows";
}

} // namespace
