#include "SeenMatch.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/player/QiuyuanModel.h"
#include "game/match/player/states/ManPaoState.h"
#include "game/match/player/states/ShuaidaoState.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>
#include <map>
#include <utility>

using namespace zuqiu;

namespace {

constexpr int kickOff = 40; // frames

TEST(MatchPictures, StandSideBySideWherePlayersMeet) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuchang& pitch = match.pitch;
	pitch.stop = true;
	const Vec3 spot{100, 50};
	Qiuyuan* const carrier = pitch.rightQiudui->qiuyuan[0];
	const std::array met{carrier, pitch.rightQiudui->qiuyuan[1], pitch.leftQiudui->qiuyuan[0]};
	for (Qiuyuan* player : met) player->setPosition(spot);
	pitch.qiu->owner = carrier;
	match.frames(60);

	std::array<float, 3> places;
	std::ranges::transform(
		met, places.begin(), [](const Qiuyuan* player) { return player->picture().node().position().x; });
	EXPECT_NEAR(places[0], pitch.toScreen(spot).x, 1) << "who has the ball stays with it";
	std::ranges::sort(places);
	EXPECT_GT(places[1] - places[0], 30);
	EXPECT_GT(places[2] - places[1], 30);
}

TEST(MatchPictures, RunOnlyWhereTheirPlayersMove) {
	SeenMatch match;
	const auto playing = [&](const std::string& animation) {
		return std::ranges::count_if(match.pitch.leftQiudui->qiuyuan,
			[&](const Qiuyuan* player) { return player->picture().skeletonAnimation->playing() == animation; });
	};
	match.frames(kickOff / 2);
	EXPECT_EQ(playing("Standing"), 10);
	match.frames(kickOff);
	EXPECT_GT(playing("run") + playing("jog"), 5);
}

TEST(MatchPictures, PushNoLongerThanAChallengeLasts) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuyuan& player = *match.pitch.leftQiudui->qiuyuan[0];
	const engine::Figure& body = *player.qiuyuanModel->skeletonAnimation;
	for (int push = 0; push < 5; ++push) player.qiuyuanModel->qiangQiu();
	match.frames(15);
	EXPECT_EQ(body.playing(1), "");
	player.qiuyuanModel->qiangQiu();
	player.changeState(generateState<ShuaidaoState>(player));
	EXPECT_EQ(body.playing(1), "") << "a fall ends it";
}

TEST(MatchPictures, GetUpFromTheSideOnWhichTheyLie) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuyuan& player = *match.pitch.leftQiudui->qiuyuan[0];
	player.changeState(generateState<ShuaidaoState>(player));
	engine::Figure& body = *player.picture().skeletonAnimation;
	body.set(0, "ren_beijifei_2_1_1", false); // which throws him onto his back
	match.frames(30);
	player.qiuyuanModel->getUp();
	for (int frame = 0; frame < 10; ++frame) {
		match.frames(1);
		EXPECT_LT(body.bone("neck").x, 5) << frame;
	}
}

TEST(MatchPictures, CelebrateAGoalWhateverTheyWereAbout) {
	SeenMatch match;
	match.frames(kickOff);
	match.pitch.goal();
	for (const auto& team : {match.pitch.leftQiudui, match.pitch.rightQiudui}) {
		Qiuyuan& player = *team->qiuyuan[0];
		const std::string feels = player.picture().skeletonAnimation->playing();
		player.changeState(generateState<ManPaoState>(player));
		match.frames(10);
		EXPECT_EQ(player.picture().skeletonAnimation->playing(), feels);
	}
}

TEST(MatchPictures, CelebrateUntilTheKickOffAndNoLonger) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuchang& pitch = match.pitch;
	pitch.pressJiasu();
	Qiuyuan& scorer = *pitch.myQiudui().getFocusQiuyuan();
	Qiuyuan& fallen = *pitch.myQiudui().qiuyuan[&scorer == pitch.myQiudui().qiuyuan[0]];
	const auto playing = [](const Qiuyuan& player) { return player.picture().skeletonAnimation->playing(); };
	fallen.changeState(generateState<ShuaidaoState>(fallen));
	pitch.goal();
	const std::string feels = playing(scorer);
	pitch.releaseJiasu();
	EXPECT_EQ(playing(scorer), feels);
	for (Qiuyuan* player : {&scorer, &fallen}) {
		player->reStart(true);
		EXPECT_NE(playing(*player), feels);
		EXPECT_FALSE(player->buff.kongzhiJiasu);
	}
}

TEST(MatchPictures, SprintOnlyWhileTheyRun) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuchang& pitch = match.pitch;
	pitch.qiu->free();
	match.frames(2);
	Qiuyuan& runner = *pitch.myQiudui().getFocusQiuyuan();
	engine::Figure& body = *runner.picture().skeletonAnimation;
	pitch.pressJiasu();
	runner.huodeQiu();
	match.frames(1);
	EXPECT_EQ(body.playing(), "ren_jiasu_1_1_1") << "with the ball, too";
	pitch.stop.hold();
	match.frames(10);
	EXPECT_EQ(body.playing(), "Standing");
	body.set(0, "ren_beijifei_2_1_1", false); // as a skill throws him onto his back
	pitch.releaseJiasu();
	pitch.pressJiasu();
	match.frames(2);
	EXPECT_EQ(body.playing(), "ren_beijifei_2_1_1");
}

TEST(MatchPictures, FlashUpNoNameOrBarForASingleFrame) {
	SeenMatch match;
	std::map<const engine::Node*, int> shown; // for how many frames
	for (int frame = 0; frame < 20 * engine::Stage::framesPerSecond; ++frame) {
		match.frames(1);
		int names = 0;
		for (const Qiudui* side : {match.pitch.leftQiudui.get(), match.pitch.rightQiudui.get()})
			for (const Qiuyuan* player : side->qiuyuan)
				for (const std::string part : {"infoObject", "thinInfo"}) {
					const engine::Node* node = player->picture().node().findBelow(part);
					if (node->isActive()) {
						++shown[node];
						names += part == "infoObject";
					} else
						EXPECT_NE(std::exchange(shown[node], 0), 1) << part << " " << frame;
				}
		EXPECT_LE(names, 1) << "they would lie on one another, frame " << frame;
	}
}

TEST(MatchPictures, KeepBubblesOffTheButtons) {
	SeenMatch match;
	match.frames(kickOff);
	Qiuchang& pitch = match.pitch;
	pitch.stop = true;
	YundongyuanModel& picture = pitch.leftQiudui->qiuyuan[0]->picture();
	engine::Button& button = *pitch.panel->shemenButton;
	const auto layOverButton = [&](const char* bubble) -> engine::Sprite& {
		auto& found = *picture.node().findBelow(bubble)->get<engine::Sprite>();
		button.node().setWorldPosition(found.node().worldPosition());
		match.frames(15); // buttons are checked twice a second
		return found;
	};
	picture.showHanhua("Over here!");
	EXPECT_FALSE(layOverButton("hanhuaView").isActive());

	picture.showShout("Flying Fish", 10035);
	const engine::Sprite& shout = layOverButton("shoutView");
	const engine::Rect words = onScreen(shout.node(), shout.bounds()), below = onScreen(button.node(), button.area());
	EXPECT_TRUE(shout.isActive());
	EXPECT_TRUE(words.bottom > below.top() - 1 || words.top() < below.bottom + 1);
}

} // namespace
