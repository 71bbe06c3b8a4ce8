#include "game/data/rules/BondMerge.h"
#include "game/data/rules/Recruit.h"
#include "game/data/squad/UserFootballer.h"
#include "game/data/squad/UserFootballerWithCard.h"

#include <gtest/gtest.h>

namespace {

TEST(SquadRules, MergedStonesShareTheirChances) {
	const auto merge = [](int stones, YuanfenConfig each) { return bondMerge(std::vector(std::size_t(stones), each)); };
	YuanfenConfig stone;
	stone.orange = 10;
	stone.purple = 30;
	stone.red = 60;
	stone.needCoin = 500;
	const BondMerge two = merge(2, stone);
	EXPECT_EQ(two.orange, 20);
	EXPECT_EQ(two.purple, 48);
	EXPECT_EQ(two.red, 32);
	EXPECT_EQ(two.needCoin, 1000);
	const BondMerge certain = merge(12, stone);
	EXPECT_EQ(certain.orange, 100);
	EXPECT_EQ(certain.purple + certain.red, 0);
}

TEST(SquadRules, AnOrangeFootballerIsNeverFarAway) {
	const struct { int done, left; } cases[] = {{0, 5}, {4, 1}, {5, 10}, {14, 1}, {15, 10}};
	GameData data;
	data.recruitFirstOrangeTimes = 5;
	data.recruitMaxQualityTimes = 10;
	for (const auto& c : cases) EXPECT_EQ(recruitsToNextOrange(c.done, data), c.left) << c.done;
	data.recruitMaxQualityTimes = 0;
	EXPECT_EQ(recruitsToNextOrange(7, data), std::nullopt) << "the tables don't say how often";
}

TEST(SquadRules, AFootballerWithoutAwakeningSaysSo) {
	UserFootballer footballer;
	EXPECT_EQ(footballer.getNickname(), "Not awakened");
	footballer.footballerCard.emplace().maxEvolve = 0;
	EXPECT_EQ(footballer.getNickname(), "Not awakened") << "he never will be";
	EXPECT_EQ(UserFootballerWithCard().getNickname(), "Not awakened");
}

} // namespace
