#include "PlayedMatch.h"
#include "Shell.h"
#include "engine/storage/Preferences.h"
#include "game/match/Config.h"
#include "game/match/player/states/JiewaiQiuState.h"

#include <algorithm>

using namespace zuqiu;

namespace {

// Otherwise two footballers of later matches would share one state.
TEST(MatchEnd, DuringAThrowInGivesEachStateBackOnce) {
	PlayedMatch match(1);
	match.frames(60);
	match.pitch.qiu->free();
	match.pitch.qiu->setPosition({0, Config::HALF_QIUCHANG_HEIGHT + 1});
	const auto isThrowIn = [&] {
		return std::ranges::any_of(match.pitch.leftQiudui->qiuyuan, &Qiuyuan::isIn<FaQiuState>) ||
			std::ranges::any_of(match.pitch.rightQiudui->qiuyuan, &Qiuyuan::isIn<FaQiuState>);
	};
	for (int i = 0; i < 600 && !isThrowIn(); ++i) match.frame();
	ASSERT_TRUE(isThrowIn());
	match.pitch.clearQiuchang();
	StatePool<JiewaiQiuState>& fetchers = StatePool<JiewaiQiuState>::instance();
	JiewaiQiuState *const one = fetchers.take(), *const other = fetchers.take();
	EXPECT_NE(one, other);
	for (JiewaiQiuState* state : {one, other}) fetchers.recycle(state);
}

// A shot under way decides matches.
TEST(MatchEnd, WaitsUntilAShotIsPlayedOut) {
	int goals = 0;
	for (std::uint64_t seed = 1; seed <= 30 && goals == 0; ++seed) {
		PlayedMatch match(seed);
		const auto isShot = [&] { return match.pitch.qiu->status.sheMenStatus; };
		while (!isShot() && !match.isOver()) match.frame();
		match.pitch.gameStatus = Qiuchang::GAME_STATUS_SECOND_HALF;
		match.pitch.time = match.pitch.gameTime;
		const int before = match.pitch.myScore + match.pitch.opponentScore;
		while (isShot() && !match.isOver()) match.frame();
		EXPECT_FALSE(isShot());
		match.playToEnd(600);
		EXPECT_TRUE(match.isOver());
		goals += match.pitch.myScore + match.pitch.opponentScore - before;
	}
	EXPECT_GT(goals, 0);
}

class AutoPlay : public ShellTest {};

TEST_F(AutoPlay, CountsOnlyForATeamThatMaySwitchItOff) {
	engine::Preferences::setInt(Qiuchang::FLAG_TUOGUAN_ON, 1);
	for (const bool allowed : {false, true}) {
		auto& pitch = engine::Node::create("pitch").add<Qiuchang>();
		pitch.input.canTuoguan = allowed;
		pitch.initQiuchang();
		EXPECT_EQ(pitch.tuoguan, allowed);
		main.gotoView("welcome");
		pitch.node().destroy();
	}
}

} // namespace
