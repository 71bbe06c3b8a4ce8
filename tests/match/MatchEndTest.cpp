#include "PlayedMatch.h"
#include "Shell.h"
#include "engine/storage/Preferences.h"
#include "game/app/overlays/ConfirmViewWIthSpriteView.h"
#include "game/app/services/MusicManager.h"
#include "game/match/Config.h"
#include "game/match/pitch/MatchFinish.h"
#include "game/match/pitch/QiuchangView.h"
#include "game/match/player/states/JiewaiQiuState.h"

#include <algorithm>
#include <filesystem>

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

// A shot under way may still decide the match.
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

class Undelivered : public ShellTest {};

// On a full disk it would be lost when the game ends.
TEST_F(Undelivered, AResultIsCalledSafeOnlyWhereItIs) {
	auto& view = engine::Layout::create<QiuchangView>("Prefabs/mainView/qiuchangView");
	view.qiuchang->qiuchangView = nullptr; // no match begins
	frames(1);
	view.qiuchang->qiuchangView = &view;
	const auto isTold = [&](const char* text) {
		view.qiuchang->finish->toFinishMatch();
		while (!main.dialog().isActive()) frames(1);
		const std::string firstLine =
			main.dialog().node().getBelow<DynamicLabelAndSpriteCell>()->node().getBelow<Label>()->text();
		main.dialog().clickCancel();
		return !firstLine.empty() && engine::interfaceText(text).starts_with(firstLine);
	};
	EXPECT_TRUE(isTold("qiuchang.net.error"));
	std::filesystem::create_directories(engine::dataFolder() + "/preferences.json.new"); // nothing can be written there
	EXPECT_TRUE(isTold("storage.full"));
}

class BrokenOff : public ShellTest {};

// As when the session ends. A special shot hums until the ball arrives.
TEST_F(BrokenOff, AMatchLeavesNoSoundBehind) {
	engine::Audio::stopAll();
	auto& pitch = engine::Node::create("pitch").add<Qiuchang>();
	frames(1);
	MusicManager::Instance().playQiuchangEffect("sound_huoyanshemen", true);
	ASSERT_FALSE(engine::Audio::playing().empty());
	pitch.node().destroy();
	frames(1);
	EXPECT_TRUE(engine::Audio::playing().empty());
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
