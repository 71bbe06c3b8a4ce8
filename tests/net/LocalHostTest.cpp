#include "TemporaryFolder.h"

#include "game/net/LocalHost.h"

#include <gtest/gtest.h>

#include <cerrno>
#include <stdexcept>

#include <signal.h>
#include <unistd.h>

namespace {

pid_t ended = 0;

} // namespace

// Take the place of the system's in this program. No process can begin, and none is really ended.
extern "C" pid_t fork() noexcept {
	errno = EAGAIN;
	return -1;
}
extern "C" int kill(pid_t process, int) noexcept {
	ended = process;
	return 0;
}

namespace {

TEST(LocalHost, EndsNothingIfItCannotBegin) {
	const TemporaryFolder folder;
	EXPECT_THROW(LocalHost(folder.path()), std::runtime_error);
	EXPECT_EQ(ended, 0) << "-1 ends everything that the user runs";
}

} // namespace
