#include "engine/core/Random.h"

#include <gtest/gtest.h>

#include <set>

namespace {

TEST(Randoms, TheSameSeedGivesTheSameDraws) {
	engine::Random one(7), other(7);
	for (int draw = 0; draw < 10; ++draw) EXPECT_EQ(one.real(0, 1), other.real(0, 1));
	one.seed(8);
	EXPECT_NE(one.real(0, 1), other.real(0, 1));
}

TEST(Randoms, RangesHoldTheirEnds) {
	engine::Random source(1);
	std::set<std::int64_t> drawn;
	for (int draw = 0; draw < 200; ++draw) drawn.insert(source.integer(-1, 2));
	EXPECT_EQ(drawn, (std::set<std::int64_t>{-1, 0, 1, 2}));
	for (int draw = 0; draw < 200; ++draw) EXPECT_LT(source.index(3), 3U);
	EXPECT_EQ(source.index(0), 0U);
	EXPECT_EQ(source.real(3, 3), 3);
}

} // namespace
