#include "game/data/time/GameTime.h"

#include "engine/core/Clock.h"
#include "game/data/player/UserDao.h"
#include "game/data/time/DateUtil.h"

#include "TestDatabase.h"

#include <gtest/gtest.h>

namespace {

using engine::Clock;
using engine::DateTime;

struct GameTimes : testing::Test {
	TestDatabase database;
	GameTimes() { Clock::stop(DateTime(2026, 1, 1, 12)); }
	~GameTimes() override { Clock::follow(); }

	static void addPlayer(std::int64_t pvePower, std::int64_t pvpPower) {
		User user;
		user.id = 7;
		user.pvePower = pvePower;
		user.pvpPower = pvpPower;
		DaoManager::userDao->insert(user);
	}
};

TEST_F(GameTimes, PresentTimeFollowsTheServerThroughTheBackground) {
	GameTime time;
	EXPECT_EQ(time.currentTime().toText(), "2026-01-01 12:00:00");
	time.resetSyncTime(DateTime(2030, 5, 6));
	Clock::advance(90.5);
	EXPECT_EQ(time.currentTime(), DateTime(2030, 5, 6, 0, 1, 30, 500));
}

TEST_F(GameTimes, AnHourInTheBackgroundBringsOnePointOfEachPower) {
	addPlayer(10, 120);
	GameTime time;
	Clock::advance(3600);
	auto result = time.countDown();
	EXPECT_TRUE(result.pvePowerChange);
	EXPECT_TRUE(result.pvpPowerChange);
	EXPECT_EQ(result.primarySecond, 14400 - 3600);
	EXPECT_EQ(DaoManager::userDao->currentUser()->pvePower, 11);
	EXPECT_EQ(DaoManager::userDao->currentUser()->pvpPower, 120) << "a full one stays full";

	// The timer began again at 300 seconds plus what it had overshot.
	Clock::advance(3600);
	EXPECT_FALSE(time.countDown().pvePowerChange);
	Clock::advance(1);
	EXPECT_TRUE(time.countDown().pvePowerChange);
}

TEST_F(GameTimes, TimersRestWithoutAPlayerAndWhenTheClockGoesBack) {
	GameTime time;
	time.refreshGameTime(5, 5, 10, 10, 10);
	Clock::advance(20);
	EXPECT_FALSE(time.countDown().pvePowerChange);
	addPlayer(1, 1);
	Clock::advance(-30);
	EXPECT_EQ(time.countDown().primarySecond, 0) << "an empty result";
	Clock::advance(4);
	EXPECT_EQ(time.countDown().primarySecond, 6);
}

TEST_F(GameTimes, APlayerWhoIsBeingLoadedAnewGetsNoPoint) {
	addPlayer(1, 1);
	GameTime time;
	time.countDown();
	DaoManager::userDao->clear();
	Clock::advance(301);
	EXPECT_FALSE(time.countDown().pvePowerChange);
}

TEST_F(GameTimes, AGameDayLastsFromFourToFour) {
	const struct {
		DateTime date, end;
	} cases[] = {
		{{2024, 1, 31, 5}, {2024, 2, 1, 4}},
		{{2024, 1, 31, 3, 59, 59}, {2024, 1, 31, 4}},
		{{2024, 1, 31, 4}, {2024, 2, 1, 4}},
		{{2024, 1, 30, 23}, {2024, 1, 31, 4}},
	};
	for (const auto& [date, end] : cases) EXPECT_EQ(DateUtil::getEndDayTimeAt4(date), end) << date.toText();
	EXPECT_TRUE(DateUtil::beforeNow(static_cast<std::int64_t>(DateUtil::currentTimeSeconds())));
	EXPECT_FALSE(DateUtil::beforeNow(static_cast<std::int64_t>(DateUtil::currentTimeSeconds()) + 1));
}

} // namespace
