#include "engine/core/Clock.h"

#include <gtest/gtest.h>

namespace {

using engine::Clock;
using engine::DateTime;

struct Clocks : testing::Test {
	~Clocks() override { Clock::follow(); }
};

TEST_F(Clocks, StoppedOnesMoveWithFramesAndTheBackgroundMovesOnlyTheRealOnes) {
	Clock::stop(DateTime(2026, 1, 1));
	Clock::setGameTime(0);
	for (int frame = 0; frame < 30; ++frame) Clock::beginFrame();
	Clock::advance(3600);
	EXPECT_NEAR(Clock::gameTime(), 1, 1e-9);
	EXPECT_NEAR(Clock::realTime(), 3601, 1e-9);
	EXPECT_NEAR(Clock::localTime() - DateTime(2026, 1, 1, 1, 0, 1), 0, 0.0015);
}

TEST_F(Clocks, EachCanBeSet) {
	Clock::setRealTime(500);
	Clock::setLocalTime(DateTime(2030, 5, 6));
	Clock::setFrameTime(0.5);
	EXPECT_NEAR(Clock::realTime(), 500, 1);
	EXPECT_NEAR(DateTime::now() - DateTime(2030, 5, 6), 0, 1);
	EXPECT_EQ(Clock::frameTime(), 0.5);
	Clock::setFrameTime(Clock::FRAME);
}

} // namespace
