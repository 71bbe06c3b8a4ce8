#include "engine/core/Log.h"

#include <gtest/gtest.h>

namespace {

TEST(Logs, AnEventIsOneLineAndARepeatedOneIsSaidOnce) {
	const engine::LogCapture log;
	engine::logError("two\nlines");
	for (int frame = 0; frame < 3; ++frame) engine::logOnce("no sound device");
	EXPECT_EQ(log.lines(), (std::vector<std::string>{"error: two lines", "warning: no sound device"}));
}

} // namespace
