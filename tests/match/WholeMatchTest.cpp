#include "MatchWatch.h"

#include <gtest/gtest.h>

#include <iostream>

using namespace zuqiu;

namespace {

constexpr int second = engine::Stage::framesPerSecond;

MatchWatch play(int firstSeed, int count, const TestSide& mine, const TestSide& opponent) {
	MatchWatch watch;
	for (int seed = firstSeed; seed < firstSeed + count; ++seed) {
		PlayedMatch match(std::uint64_t(seed), mine, opponent);
		watch.play(match);
	}
	return watch;
}

// Limits that every match must keep.
void expectSound(const MatchWatch& watch) {
	EXPECT_EQ(watch.unfinished, 0);
	EXPECT_LE(watch.longestShot, 10 * second);
	EXPECT_LE(watch.longestStop, 10 * second);
	EXPECT_LE(watch.longestWait, 30 * second);
	EXPECT_LE(watch.longestOrphan, second / 2);
}

// Between equals.
void expectFootball(const MatchWatch& watch) {
	for (const auto& side : watch.sides) {
		EXPECT_GT(watch.perMatch(side.goals), 0.3);
		EXPECT_LT(watch.perMatch(side.goals), 4);
		EXPECT_GT(side.shots, side.goals);
		EXPECT_GT(side.passes, 2 * side.shots);
	}
	EXPECT_GT(watch.possession(), 0.35);
	EXPECT_LT(watch.possession(), 0.65);
}

// The share of matches that a side of that strength wins against one of 1000.
double shareWon(float strength, int matches) {
	const MatchWatch watch = play(1, matches, {.strength = strength}, {});
	expectSound(watch);
	return watch.perMatch(watch.sides[0].wins);
}

} // namespace

TEST(WholeMatch, OfEqualsReadsAsFootball) {
	const MatchWatch watch = play(1, 60, {}, {});
	expectSound(watch);
	expectFootball(watch);
}

TEST(WholeMatch, IsWonByTheStrongerSide) {
	EXPECT_GT(shareWon(1500, 20), shareWon(1000, 20) + 0.15);
}

TEST(WholeMatch, IsPlayedWithAnyLineUp) {
	for (const char* formation : {"4-3-3", "4-5-1", "5-3-2", "5-4-1", "3-4-3", "2-3-5", "3-6-1", "3-5-2", "4-2-4"})
		expectSound(play(1, 3, {.formation = formation}, {}));
	for (const std::size_t players : {1, 2, 7, 14}) {
		expectSound(play(1, 3, {.players = players}, {}));
		expectSound(play(1, 3, {}, {.players = players}));
	}
}

TEST(WholeMatch, IsTheSameWithTheSameSeed) {
	const auto placesOf = [](std::uint64_t seed) {
		PlayedMatch match(seed);
		std::vector<Vec3> places;
		while (!match.isOver()) {
			match.frame();
			places.push_back(match.pitch.qiu->position());
			for (const int group : {0, 1})
				for (const Qiuyuan* player : match.pitch.qiudui(group).qiuyuan) places.push_back(player->position());
		}
		return places;
	};
	const std::vector<Vec3> places = placesOf(5);
	EXPECT_TRUE(places == placesOf(5));
	EXPECT_FALSE(places == placesOf(6));
}

TEST(LongMatches, TwoThousandAreSoundFootball) {
	const MatchWatch watch = play(1, 2000, {}, {});
	expectSound(watch);
	expectFootball(watch);
	std::cout << watch.sides[0].wins << " won, " << watch.draws << " drawn, " << watch.sides[1].wins << " lost\n";
	const char* const names[] = {"the user's side", "the opponent"};
	for (int i : {0, 1}) {
		const auto& side = watch.sides[std::size_t(i)];
		std::cout << names[i] << " a match: " << watch.perMatch(side.goals) << " goals, " << watch.perMatch(side.shots)
				  << " shots, " << watch.perMatch(side.passes) << " passes\n";
	}
	std::cout << "possession " << watch.possession() << "; the longest in frames: shot " << watch.longestShot
			  << ", stop " << watch.longestStop << ", restart " << watch.longestWait << ", ball that nobody chases "
			  << watch.longestOrphan << "\n";
}

TEST(LongMatches, TheGapDecides) {
	double lastShare = 0.1;
	for (const float strength : {1000.f, 1100.f, 1300.f, 2000.f}) {
		const double share = shareWon(strength, 500);
		EXPECT_GE(share, lastShare) << "with a strength of " << strength;
		lastShare = share;
	}
	EXPECT_GT(lastShare, 0.9);
}
