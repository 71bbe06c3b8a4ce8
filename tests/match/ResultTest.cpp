#include "game/app/rewards/RewardCells.h"
#include "game/data/player/TeamLevel.h"
#include "game/data/player/User.h"
#include "game/data/shop/UserProp.h"
#include "game/match/screens/GameReadyView.h"
#include "game/match/screens/result/CountUp.h"
#include "game/match/screens/result/ExperienceBar.h"

#include <gtest/gtest.h>

using namespace zuqiu;

namespace {

TEST(MatchResult, NumbersCountUpToTheirTargetAndNotBeyond) {
	EXPECT_EQ(increaseLabel(0.5f, 5, 0), 2); // halves go to the even number
	EXPECT_EQ(increaseLabel(0.5f, 7, 100), 104);
	EXPECT_EQ(increaseLabel(1.02f, 50, 0), 50);
}

// Levels of 100, 200 and 300 points.
const std::vector<TeamLevel> levels = [] {
	std::vector<TeamLevel> rows;
	std::int64_t begin = 0;
	for (const std::int32_t level : {1, 2, 3}) {
		TeamLevel& row = rows.emplace_back();
		row.level = level;
		row.exp = level * 100;
		row.expBegin = begin;
		row.expEnd = begin += row.exp;
	}
	return rows;
}();

User userWith(std::int32_t level, std::int64_t exp) {
	User user;
	user.level = level;
	user.exp = exp;
	return user;
}

TEST(MatchResult, TheExperienceBarRunsFromBeforeTheMatchToNow) {
	const ExperienceBar sameLevel(userWith(2, 150), 50, 0, levels);
	EXPECT_EQ(sameLevel.level, 2);
	EXPECT_FLOAT_EQ(sameLevel.start, 0.5f);
	EXPECT_FLOAT_EQ(sameLevel.sweepOne, 0.25f);
	EXPECT_FALSE(sameLevel.levelUpOne);

	const ExperienceBar levelGained(userWith(2, 50), 100, 0, levels);
	EXPECT_EQ(levelGained.level, 1);
	EXPECT_EQ(levelGained.levelOne, 2);
	EXPECT_TRUE(levelGained.levelUpOne);
	EXPECT_FLOAT_EQ(ExperienceBar::shown(levelGained.start + levelGained.sweepOne), 0.25f);

	const ExperienceBar justReachedBefore(userWith(2, 40), 40, 0, levels);
	EXPECT_EQ(justReachedBefore.level, 2);
	EXPECT_FALSE(justReachedBefore.levelUpOne);
	EXPECT_EQ(justReachedBefore.start, 0);

	const ExperienceBar gainedByExtra(userWith(3, 30), 40, 60, levels);
	EXPECT_EQ(gainedByExtra.levelOne, 2);
	EXPECT_FALSE(gainedByExtra.levelUpOne);
	EXPECT_TRUE(gainedByExtra.levelUpTwo);
	EXPECT_FLOAT_EQ(gainedByExtra.sweepTwo, 0.1f - 0.85f + 1);

	const ExperienceBar unknownLevel(userWith(9, 30), 10, 0, levels);
	EXPECT_EQ(unknownLevel.level, 9);
	EXPECT_EQ(unknownLevel.levelOne, 9);
	EXPECT_EQ(unknownLevel.start + unknownLevel.sweepOne, 0);
}

TEST(MatchResult, AlikeRewardsShareACell) {
	RewardResultResponseData reward;
	reward.popu = 2;
	for (const std::int64_t card : {7, 8, 7}) reward.userFootballers.emplace_back().footballerCardId = card;
	for (const std::int32_t count : {3, 4}) {
		UserProp& prop = reward.userProps.emplace_back();
		prop.propId = 901;
		prop.count = count;
	}
	std::string shown;
	for (const auto& cell : displayRewards(reward))
		shown += std::to_string(cell.count) + " " + cell.type + " " + std::to_string(cell.linkId) + "\n";
	EXPECT_EQ(shown, "2 POPU 0\n2 FOOTBALLER 7\n1 FOOTBALLER 8\n7 PROP 901\n");
}

TEST(LineUp, StandsInRowsBelowTheGoalkeeper) {
	const auto places = GameReadyView::loadFormationPosition("5-4-1");
	ASSERT_EQ(places.size(), 11u);
	EXPECT_EQ(places[0], Vec3(0, 0));
	EXPECT_EQ(places[1], Vec3(199, -110));
	EXPECT_EQ(places[9], Vec3(-197, -220));
	EXPECT_EQ(places[10], Vec3(-5, -330));
	EXPECT_EQ(GameReadyView::loadFormationPosition("4-0-6").back(), Vec3(-218, -330));
}

} // namespace
