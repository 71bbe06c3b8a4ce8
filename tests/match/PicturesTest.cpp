#include "SeenMatch.h"
#include "game/match/pitch/MatchPanel.h"
#include "game/match/player/QiuyuanModel.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <array>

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
	EXPECT_GT(playing("run"), 5);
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
