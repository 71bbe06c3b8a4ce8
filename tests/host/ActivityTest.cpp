#include "Game.h"
#include "engine/core/Clock.h"
#include "game/data/activity/ActivityDao.h"
#include "game/data/activity/UserActivityRecordDao.h"
#include "host/progress/Deed.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

const char* const levelActivity = "2"; // rewards team levels 5, 10, 15 … 60

TEST(HostActivities, AnOpenedActivityTellsItsStepsAndWhatWasReachedBefore) {
	Game game;
	game.makeTeam();
	game.change([](Player& player) { player.user.level = 11; });
	const auto open = [&] { return game.ask("/activity/checkActivityOpen.html", {{"activityId", levelActivity}}); };
	const JsonValue added = open()["data"]["add"];
	EXPECT_EQ(added["userActivityRecords"].items().size(), 1u);
	const auto steps = added["userActivityDetails"].items();
	ASSERT_EQ(steps.size(), 8u);
	EXPECT_TRUE(steps[1]["finished"].flag());
	EXPECT_FALSE(steps[2]["finished"].flag());
	// Its answer may get lost: a game that asks again loads everything anew.
	const std::int64_t before =
		game.ask("/player/refreshUserInfo.html")["data"]["changeResult"]["user"]["version"].integer();
	EXPECT_GT(open()["data"]["user"]["version"].integer(), before + 10);
	EXPECT_FALSE(game.ask("/activity/checkActivityOpen.html", {{"activityId", "99"}})["success"].flag());
}

TEST(HostActivities, AStepIsReceivedOnceAndOnlyWhenItIsReached) {
	Game game;
	game.makeTeam();
	const JsonValue steps = game.ask(
		"/activity/checkActivityOpen.html", {{"activityId", levelActivity}})["data"]["add"]["userActivityDetails"];
	const std::string first = std::to_string(steps.items()[0]["id"].integer());
	const auto receive = [&] {
		return game.ask(
			"/activity/receiveActivityReward.html", {{"userActivityDetailsId", first}, {"activityId", levelActivity}});
	};
	EXPECT_FALSE(receive()["success"].flag());
	game.change([](Player& player) { hasReached(player, Mark::TeamLevel, 5); });
	const JsonValue answer = receive();
	EXPECT_TRUE(answer["data"]["update"]["userActivityDetails"].items()[0]["received"].flag());
	EXPECT_EQ(answer["data"]["user"]["cashCoin"].integer(), 110);
	EXPECT_FALSE(receive()["success"].flag());
}

// A monthly one begins anew each month, a yearly one goes on.
TEST(HostActivities, EachYearHasTheSameOnesAndKeepsWhatWasReachedInALongOne) {
	engine::Clock::stop(engine::DateTime::parse("2030-12-31 12:00:00"));
	Game game;
	game.makeTeam();
	game.ask("/activity/checkActivityOpen.html", {{"activityId", levelActivity}});
	engine::Clock::stop(engine::DateTime::parse("2032-02-05 12:00:00"));
	game.ask("/player/refreshUserInfo.html");
	game.change([](Player&) {
		const auto ends = [](std::int64_t id) { return DaoManager::activityDao->findById(id)->endDateTime.toText(); };
		EXPECT_EQ(ends(2), "2032-12-31 23:59:59");
		EXPECT_EQ(ends(1), "2032-02-29 23:59:59");
		EXPECT_TRUE(DaoManager::userActivityRecordDao->hasActivityRecord(2));
	});
	engine::Clock::follow();
}

TEST(HostActivities, AMissedDayIsBoughtOnceAndNoneThatIsStillToCome) {
	engine::Clock::stop(engine::DateTime::parse("2030-03-10 12:00:00")); // the third day of signing in for equipment
	Game game;
	game.makeTeam();
	game.change([](Player& player) { player.user.cashCoin = 500; });
	game.ask("/activity/checkActivityOpen.html", {{"activityId", "8"}});
	const auto patch = [&](const char* day) { return game.ask("/activity/patchSign.html", {{"dayNumber", day}}); };
	for (const char* day : {"0", "3", "4", "99"}) EXPECT_FALSE(patch(day)["success"].flag()) << day;
	EXPECT_TRUE(patch("1")["success"].flag());
	EXPECT_FALSE(patch("1")["success"].flag());
	const JsonValue last = patch("2")["data"];
	EXPECT_EQ(last["user"]["cashCoin"].integer(), 100);
	EXPECT_EQ(last["update"]["userActivityDetails4Equipments"].items()[0]["signInfo"].text(), "1110000");
	EXPECT_TRUE(last["update"]["userActivityDetails"].items()[0]["finished"].flag());
	engine::Clock::follow();
}

} // namespace
