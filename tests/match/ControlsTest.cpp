#include "SeenMatch.h"
#include "engine/device/Device.h"
#include "engine/input/Keys.h"
#include "engine/storage/Preferences.h"
#include "engine/widgets/Sprite.h"
#include "game/match/Config.h"
#include "game/match/pitch/MatchPanel.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace zuqiu;

namespace {

constexpr int kickOff = 40; // frames

TEST(SecondWind, IsEarnedBySprinting) {
	for (const bool sprints : {false, true}) {
		PlayedMatch match(1);
		if (sprints) match.pitch.pressJiasu();
		bool hasOne = false;
		for (int i = 0; i < 900; ++i) {
			match.frame();
			hasOne = hasOne || match.pitch.myQiudui().secondWindLeft > 0;
		}
		EXPECT_EQ(hasOne, sprints);
	}
}

TEST(SecondWind, LetsTheWholeTeamSprintForNothing) {
	PlayedMatch match(1);
	match.frames(kickOff);
	Qiudui& team = match.pitch.myQiudui();
	Qiuyuan& runner = *team.qiuyuan.front();
	const auto costs = [&] {
		const double before = runner.dangqiannengliang;
		runner.xiaohao(0.1, 0, true, nullptr);
		return before - runner.dangqiannengliang;
	};
	EXPECT_GT(costs(), 0);
	team.addNuqi(Config::MAX_NUQI);
	match.frames(2);
	EXPECT_EQ(runner.dangqiannengliang, 1);
	EXPECT_EQ(costs(), 0);
	while (team.secondWindLeft > 0) match.frame();
	EXPECT_GT(costs(), 0);
}

TEST(HeldSprint, GoesOnWithWhoeverComesToTheBallAndHasBreath) {
	PlayedMatch match(1);
	match.frames(kickOff);
	const auto& players = match.pitch.myQiudui().qiuyuan;
	const auto sprints = [](const Qiuyuan* player) { return player->buff.kongzhiJiasu; };
	match.pitch.pressJiasu();
	std::set<const Qiuyuan*> sprinters;
	for (int i = 0; i < 900; ++i) {
		match.frame();
		for (const Qiuyuan* player : players) {
			if (!sprints(player) || !sprinters.insert(player).second) continue;
			EXPECT_GT(player->dangqiannengliang, Config::NENGLIANG_JIASU_MIN);
		}
	}
	EXPECT_GE(sprinters.size(), 3);
	match.pitch.releaseJiasu();
	match.frames(60);
	EXPECT_TRUE(std::ranges::none_of(players, sprints));
}

TEST(HeldSprint, MayBeginBeforeTheKickOff) {
	SeenMatch match;
	engine::Keys::current().down(engine::Key::J);
	match.frames(kickOff);
	EXPECT_TRUE(std::ranges::any_of(
		match.pitch.myQiudui().qiuyuan, [](const Qiuyuan* player) { return player->buff.kongzhiJiasu; }));
}

TEST(MatchWithoutFocus, RestsUnlessItPlaysByItself) {
	SeenMatch match;
	match.frames(kickOff);
	engine::Device::setFocused(false);
	EXPECT_TRUE(engine::Device::isResting());
	match.pitch.clickTuoguan();
	match.frames(1);
	EXPECT_FALSE(engine::Device::isResting());
	match.pitch.clickTuoguan();
	match.frames(1);
	match.pitch.gameOver("ABANDON");
	match.frames(1);
	EXPECT_FALSE(engine::Device::isResting()) << "nothing is played any more";
	engine::Device::setFocused(true);
}

TEST(HintBesideAuto, StaysUntilTheButtonWasPressedOnce) {
	SeenMatch match;
	Qiuchang& pitch = match.pitch;
	pitch.input.canTuoguan = true;
	engine::Preferences::remove(Qiuchang::FLAG_TUOGUAN_PRE + std::to_string(pitch.input.userId));
	for (const bool isKnown : {false, true}) {
		pitch.panel->prepare(pitch.input);
		pitch.panel->showTeams(pitch.input);
		match.frames(150);
		EXPECT_EQ(pitch.panel->tuoguanTip->isActive(), !isKnown);
		pitch.clickTuoguan();
	}
}

// Gold where a shot can score, white from the tap until the ball is on its way.
TEST(ShotButton, HasARimThatAnswers) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuchang& pitch = match.pitch;
	pitch.kaichang = true;
	Qiuyuan& forward = *pitch.myQiudui().qiuyuan.back();
	auto& rim = *pitch.panel->node().findBelow("shemenRim")->get<engine::Sprite>();
	const auto standAt = [&](float x) {
		forward.setPosition({x, 0});
		pitch.qiu->setPosition({x, 0});
		forward.huodeQiu();
		match.frames(2);
	};
	standAt(pitch.myQiudui().jingongQiumen->centre.x / 4);
	EXPECT_FALSE(rim.isActive());
	standAt(pitch.myQiudui().jingongQiumen->centre.x * 0.55f);
	ASSERT_TRUE(rim.isActive());
	const engine::Color gold = rim.color;
	pitch.shemen();
	for (match.frames(1); pitch.qiu->owner == &forward; match.frames(1)) {
		EXPECT_TRUE(rim.isActive());
		EXPECT_FALSE(rim.color == gold);
	}
	EXPECT_TRUE(pitch.qiu->status.sheMenStatus);
	match.frames(1);
	EXPECT_FALSE(rim.isActive());
}

TEST(ShotButton, IsWhatItsKeyPresses) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuchang& pitch = match.pitch;
	pitch.kaichang = true;
	Qiuyuan& forward = *pitch.myQiudui().qiuyuan.back();
	for (const float part : {-0.25f, 0.25f}) { // of the way to the goal
		const float x = part * pitch.myQiudui().jingongQiumen->centre.x;
		forward.setPosition({x, 0});
		pitch.qiu->setPosition({x, 0});
		forward.huodeQiu();
		engine::Keys::current().down(engine::Key::K);
		match.frames(1);
		EXPECT_EQ(forward.isAboutToShoot(), part > 0);
		engine::Keys::current().up(engine::Key::K);
		match.frames(1);
	}
}

} // namespace
