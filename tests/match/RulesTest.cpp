#include "SeenMatch.h"
#include "game/match/Config.h"
#include "game/match/pitch/MatchPanel.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace zuqiu;

namespace {

constexpr int left = Qiuchang::GROUP_LEFT, right = Qiuchang::GROUP_RIGHT;
constexpr int second = engine::Stage::framesPerSecond;

const Yundongyuan& atTheBall(PlayedMatch& match) {
	std::vector<Yundongyuan*> all;
	for (const int group : {left, right}) {
		const Qiudui& team = match.pitch.qiudui(group);
		all.insert(all.end(), team.qiuyuan.begin(), team.qiuyuan.end());
		all.push_back(team.shoumenyuan);
	}
	return **std::ranges::min_element(all, {},
		[&](const Yundongyuan* player) { return engine::distance(player->position(), match.pitch.qiu->position()); });
}

// Who kicks the ball once it is back in play.
const Yundongyuan& restarter(PlayedMatch& match) {
	match.frame();
	EXPECT_TRUE(match.pitch.wait);
	for (int i = 0; i < 30 * second && match.pitch.wait; ++i) match.frame();
	return atTheBall(match);
}

TEST(MatchRules, AGoalGivesTheOthersRageAndTheKickOff) {
	for (const int scorers : {left, right}) {
		SCOPED_TRACE(scorers);
		PlayedMatch match(1);
		match.frames(2 * second);
		Qiudui &team = match.pitch.qiudui(scorers), &others = match.pitch.qiudui(1 - scorers);
		team.addNuqi(Config::MAX_NUQI);
		match.frames(2);
		const float rage = others.nuqi, secondWind = team.secondWindLeft;
		match.pitch.qiu->free();
		match.pitch.qiu->setPosition({scorers == right ? 100.f : -100.f, 0});
		match.pitch.goal();
		EXPECT_EQ(others.nuqi, rage + Config::NUQI_SHIQIU);
		while (match.pitch.stop) match.frame();
		EXPECT_NEAR(team.secondWindLeft, secondWind, 0.1) << "it waits for the kick-off";
		EXPECT_EQ(atTheBall(match).group, 1 - scorers);
	}
}

TEST(MatchRules, AGoalStandsOnTheBoardAsSoonAsItIsCheered) {
	SeenMatch match;
	match.frames(2 * second);
	match.pitch.qiu->setPosition(match.pitch.myQiudui().jingongQiumen->centre);
	match.pitch.goal();
	EXPECT_EQ(match.pitch.panel->myScoreLabel->text(), "1");
}

TEST(MatchRules, ABallThatIsOutComesBackByTheSideThatDidNotTouchItLast) {
	constexpr float touchline = Config::HALF_QIUCHANG_HEIGHT, goalLine = Config::HALF_QIUCHANG_WIDTH;
	constexpr float goalAreaX = goalLine - Config::HALF_XIAOJINQU_WIDTH, goalAreaY = Config::HALF_XIAOJINQU_HEIGHT;
	const struct {
		const char* name;
		Vec3 out;
		int lastTouch;
		Vec3 back; // from where
	} cases[] = {
		{"throw-in", {100, touchline + 5}, left, {100, touchline}},
		{"throw-in", {-200, -touchline - 5}, right, {-200, -touchline}},
		{"corner", {goalLine + 5, 150}, left, {goalLine, touchline}}, // the left side defends there until half-time
		{"corner", {-goalLine - 5, -150}, right, {-goalLine, -touchline}},
		{"goal kick", {goalLine + 5, 150}, right, {goalAreaX, goalAreaY}},
		{"goal kick", {-goalLine - 5, -150}, left, {-goalAreaX, -goalAreaY}},
	};
	for (const auto& [name, out, lastTouch, back] : cases) {
		SCOPED_TRACE(std::string(name) + " after a touch by side " + std::to_string(lastTouch));
		PlayedMatch match(1);
		match.frames(2 * second);
		Qiu& ball = *match.pitch.qiu;
		ball.free();
		ball.tingzhi();
		ball.group = lastTouch;
		ball.setPosition(out);
		const Yundongyuan& player = restarter(match);
		EXPECT_EQ(player.group, 1 - lastTouch);
		EXPECT_LT(engine::distance(player.position(), back), 30);
	}
}

TEST(MatchRules, TheUserMaySkipWhatIsLeftOnceHeLeadsByEnough) {
	constexpr int never = 10;
	PlayedMatch match(1);
	match.frames(2 * second);
	Qiuchang& pitch = match.pitch;
	pitch.gameStatus = Qiuchang::GAME_STATUS_SECOND_HALF; // no break comes between
	const auto leadNeeded = [&](int minute) {
		for (pitch.myScore = 0; pitch.myScore < never; ++pitch.myScore) {
			pitch.canSkip = false;
			pitch.time = minute * 60 / double(pitch.timeScale);
			match.frame();
			if (pitch.canSkip) break;
		}
		return pitch.myScore;
	};
	for (const auto& [minute, lead] : {std::pair{15, never}, {21, 7}, {26, 6}, {31, 5}, {36, 4}, {41, 3}, {85, 3}})
		EXPECT_EQ(leadNeeded(minute), lead) << "in minute " << minute;
}

} // namespace
