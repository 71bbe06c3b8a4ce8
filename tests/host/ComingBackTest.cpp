#include "Game.h"
#include "engine/core/Clock.h"
#include "game/data/task/UserDailyTaskReward.h"
#include "host/progress/Deed.h"

#include <gtest/gtest.h>

using engine::Clock;
using engine::JsonValue;

namespace {

// A player who comes back on other days.
struct ComingBack : Game {
	ComingBack() {
		Clock::stop({2030, 3, 4, 12});
		makeTeam();
	}
	~ComingBack() { Clock::follow(); }

	JsonValue receive(const std::string& path, const char* field, std::int64_t value) {
		return ask(path, {{field, std::to_string(value)}});
	}
	JsonValue signs() { return ask("/sign/loadUserSignInfo.html")["data"]; }
	std::int64_t cash() { return ask("/player/userInfo.html")["data"]["user"]["cashCoin"].integer(); }
	bool signIn() { return ask("/sign/signIn.html")["success"].flag(); }
};

TEST(HostSigningIn, ADayIsSignedOnceAndAMissedOneIsMadeUpForCash) {
	ComingBack game;
	EXPECT_TRUE(game.signIn());
	EXPECT_FALSE(game.signIn());
	Clock::advance(2 * 86'400);
	EXPECT_TRUE(game.signIn());
	const JsonValue round = game.signs();
	EXPECT_EQ(round["currentRoundDay"].integer(), 2);
	EXPECT_EQ(round["currentContinueSignDays"].integer(), 1);
	const auto makeUp = [&](int day) {
		return game.receive("/sign/replenishSign.html", "userSignId", round["userSigns"][day]["id"].integer());
	};
	game.change([](Player& player) { player.user.cashCoin = 0; });
	EXPECT_FALSE(makeUp(1)["success"].flag()) << "it costs cash";
	game.change([](Player& player) { player.user.cashCoin = 50; });
	EXPECT_FALSE(makeUp(0)["success"].flag());
	EXPECT_FALSE(makeUp(3)["success"].flag());
	EXPECT_TRUE(makeUp(1)["success"].flag());
	EXPECT_FALSE(makeUp(1)["success"].flag());
	EXPECT_EQ(game.cash(), 30);

	const JsonValue box = game.signs()["userWeekSignRewards"][0];
	EXPECT_TRUE(box["finished"].flag()) << "three days in a row";
	const auto open = [&] { return game.receive("/sign/receiveWeekSignReward.html", "id", box["id"].integer()); };
	EXPECT_TRUE(open()["success"].flag());
	EXPECT_FALSE(open()["success"].flag());
	Clock::advance(7 * 86'400);
	EXPECT_EQ(game.signs()["currentRoundDay"].integer(), 2);
	EXPECT_FALSE(game.signs()["userSigns"][0]["signed"].flag());
	Clock::setLocalTime({2030, 4, 1});
	EXPECT_FALSE(game.signs()["userWeekSignRewards"][0]["finished"].flag());
}

TEST(HostSigningIn, TheVipLevelOfADayDoublesIt) {
	ComingBack game;
	const std::int64_t before = game.ask("/player/userInfo.html")["data"]["user"]["gameCoin"].integer();
	game.change([](Player& player) { player.user.vipLevel = 1; });
	EXPECT_EQ(game.ask("/sign/signIn.html")["data"]["user"]["gameCoin"].integer(), before + 2 * 3000);
}

TEST(HostSevenDays, ADayOfPlayBringsItsPresentOnce) {
	ComingBack game;
	const auto receive = [&](int day) {
		return game.receive("/activity/receiveLoginDayReward.html", "index", day)["success"].flag();
	};
	EXPECT_TRUE(receive(1));
	EXPECT_FALSE(receive(1));
	EXPECT_FALSE(receive(2));
	EXPECT_FALSE(receive(0));
	Clock::advance(5 * 86'400); // days of play count, not those between
	EXPECT_TRUE(receive(2));
	EXPECT_FALSE(receive(3));
	EXPECT_EQ(game.ask("/player/userInfo.html")["data"]["user"]["loginRewardReceive"].text(), "1_1_0_0_0_0_0");
}

TEST(HostDailyTasks, AFullBoxIsEmptiedOnce) {
	ComingBack game;
	const auto receive = [&](int box) { return game.receive("/dailyTask/receiveReward.html", "rewardIndex", box); };
	EXPECT_FALSE(receive(1)["success"].flag());
	game.change([](Player& player) {
		did(player, Deed::FootballerRecruited);
		did(player, Deed::FanParty);
		did(player, Deed::EquipmentImproved, 3);
	});
	const JsonValue home = game.ask("/dailyTask/home.html")["data"];
	EXPECT_EQ(home["userDailyTasks"].items().size(), 10u);
	EXPECT_EQ(home["userDailyTasks"][8]["doneTarget"].integer(), 3);
	EXPECT_FALSE(receive(0)["success"].flag());
	EXPECT_FALSE(receive(4)["success"].flag());
	EXPECT_EQ(receive(2)["data"]["changeResult"]["update"]["userDailyTaskReward"]["rewardIndex2"].integer(),
		UserDailyTaskReward::STATUS_RECEIVE);
	EXPECT_FALSE(receive(2)["success"].flag());
	EXPECT_EQ(game.ask("/dailyTask/receiveAllReward.html")["data"]["rewardIds"].items().size(), 2u);
	EXPECT_FALSE(game.ask("/dailyTask/receiveAllReward.html")["success"].flag());
}

TEST(HostAchievements, OneIsReceivedOnce) {
	ComingBack game;
	game.change([](Player& player) { did(player, Deed::GoalScored, 10); });
	std::int64_t done = 0, doing = 0;
	const JsonValue stored = game.ask("/player/userInfo.html")["data"];
	for (const JsonValue& row : stored["userAchievements"].items())
		(row["status"].text() == "COMPLETED" ? done : doing) = row["id"].integer();
	const auto receive = [&](std::int64_t id) { return game.receive("/achievement/receiveReward.html", "id", id); };
	EXPECT_FALSE(receive(doing)["success"].flag());
	EXPECT_EQ(receive(done)["data"]["rewardResult"]["coin"].integer(), 2000);
	EXPECT_FALSE(receive(done)["success"].flag());
}

} // namespace
