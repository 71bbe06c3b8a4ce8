#include "engine/core/MainQueue.h"

#include "engine/core/Clock.h"
#include "engine/core/Log.h"
#include "engine/core/Stage.h"

#include <gtest/gtest.h>

#include <stdexcept>
#include <thread>

namespace {

using engine::MainQueue;

TEST(MainQueues, WorkRunsInOrderAndOnlyWhenTheFrameAsks) {
	const engine::LogCapture log;
	std::string done;
	std::thread([&] {
		MainQueue::post([&] { done += "a"; });
		MainQueue::post([] { throw std::runtime_error("broken"); });
		MainQueue::post([&] {
			done += "b";
			MainQueue::post([&] { done += "c"; });
		});
	}).join();
	EXPECT_EQ(done, "");
	MainQueue::run();
	EXPECT_EQ(done, "ab");
	MainQueue::run();
	EXPECT_EQ(done, "abc");
	EXPECT_TRUE(log.contains("broken"));
}

TEST(MainQueues, EveryFrameBeginsWithItAndMovesTheClock) {
	engine::Stage stage;
	const double before = engine::Clock::gameTime();
	double seen = 0;
	MainQueue::post([&] { seen = engine::Clock::gameTime(); });
	stage.frame();
	EXPECT_NEAR(seen - before, engine::Clock::FRAME, 1e-9);
}

} // namespace
