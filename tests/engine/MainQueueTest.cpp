#include "engine/core/MainQueue.h"

#include "engine/core/Log.h"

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

} // namespace
