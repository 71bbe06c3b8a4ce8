#include "Campaign.h"
#include "engine/core/Clock.h"

#include <gtest/gtest.h>

using engine::Clock;
using engine::JsonValue;

namespace {

struct HostEndless : testing::Test {
	Campaign game;

	HostEndless() {
		Clock::stop({2030, 3, 4, 9});
		game.makeTeam();
	}
	~HostEndless() override { Clock::follow(); }

	JsonValue ask(const std::string& path, std::multimap<std::string, std::string> fields = {}) {
		return game.ask("/endless/" + path + ".html", std::move(fields));
	}
	JsonValue home() { return ask("endlessHome")["data"]; }
	JsonValue finish(const std::string& record, int goals, int conceded) {
		const std::string mine = std::to_string(goals), theirs = std::to_string(conceded);
		return ask("finishEndless",
			{{"userEndlessRecordId", record}, {"myScore", mine}, {"opponentScore", theirs}, {"finishType", "NORMAL"},
				{"code", EncodeUtil::encode(record + "_" + mine + "_" + theirs + "_NORMAL")}});
	}
	std::string begin() { return std::to_string(ask("startEndless")["data"]["id"].integer()); }
	void play(int goals, int conceded) { ASSERT_TRUE(finish(begin(), goals, conceded)["success"].flag()); }
	std::int64_t coins() { return game.stored()["user"]["gameCoin"].integer(); }
};

TEST_F(HostEndless, AFloorsRewardIsGivenWithEachWinAndShownOnce) {
	for (int floor = 1; floor < 5; ++floor) play(1, 0);
	EXPECT_EQ(home()["endlessTollgateRewards"].items().size(), 0u);
	const std::int64_t before = coins();
	const std::string record = begin();
	finish(record, 2, 0);
	finish(record, 2, 0);
	EXPECT_EQ(coins(), before + 1200);
	const JsonValue rewards = home()["endlessTollgateRewards"];
	ASSERT_EQ(rewards.items().size(), 1u);
	EXPECT_EQ(rewards[0]["passTimes"].integer() - rewards[0]["receiveTimes"].integer(), 1);
	EXPECT_EQ(home()["endlessTollgateRewards"].items().size(), 0u);
	EXPECT_EQ(home()["userEndless"]["currentEndlessIndex"].integer(), 6);
}

TEST_F(HostEndless, ADefeatEndsTheRoundUnlessThePlayerPays) {
	game.change([](Player& player) { player.user.cashCoin = 50; });
	play(1, 0);
	play(1, 1);
	EXPECT_TRUE(home()["userEndless"]["matchLose"].flag()) << "a draw isn't enough";
	EXPECT_FALSE(ask("startEndless")["success"].flag());
	EXPECT_FALSE(ask("triggerEndless", {{"eventType", "PRAISE"}})["success"].flag());

	const JsonValue bought = ask("continueEndless")["data"];
	EXPECT_FALSE(bought["userEndless"]["matchLose"].flag());
	EXPECT_EQ(bought["userEndless"]["currentEndlessIndex"].integer(), 2);
	EXPECT_EQ(bought["changeResult"]["user"]["cashCoin"].integer(), 30);
	play(0, 1);
	EXPECT_FALSE(ask("continueEndless")["success"].flag()) << "once a day, without VIP";
	EXPECT_EQ(ask("finishCurrentRound")["data"]["currentEndlessIndex"].integer(), 1);
	play(0, 1);
	EXPECT_FALSE(ask("finishCurrentRound")["success"].flag()) << "two rounds a day";

	Clock::setLocalTime({2030, 3, 5, 9});
	EXPECT_EQ(home()["userEndless"]["yesterdayEndlessIndex"].integer(), 1);
	EXPECT_TRUE(ask("startEndless")["success"].flag());
}

TEST_F(HostEndless, CaptainsAnswerAsOftenAsPromised) {
	std::map<std::string, int> answers;
	constexpr int times = 600;
	for (int i = 0; i < times; ++i) {
		game.change([](Player& player) { player.setNote("endless", ""); });
		const JsonValue endless = ask("triggerEndless", {{"eventType", "PRAISE"}})["data"]["userEndless"];
		const std::string result = endless["eventResult"].text();
		++answers[result];
		EXPECT_EQ(endless["currentEndlessIndex"].integer(), result == "PASS" ? 2 : 1);
		EXPECT_EQ(endless["angerPoint"].integer(), result == "PASS" ? 0 : result == "FIGHT" ? 10 : 20);
		EXPECT_EQ(ask("triggerEndless", {{"eventType", "PRAISE"}})["success"].flag(), result == "PASS");
	}
	EXPECT_NEAR(answers["PASS"], times * 0.25, 50);
	EXPECT_NEAR(answers["IRRITATE"], times * 0.1, 40);
}

TEST_F(HostEndless, ASweepTakesAMinuteAFloorOrCashAndEndsWithTheDay) {
	game.change([](Player& player) {
		player.user.gameCoin = 100'000;
		player.user.cashCoin = 1000;
	});
	for (int floor = 1; floor <= 9; ++floor) play(1, 0);
	EXPECT_FALSE(ask("sweepEndless", {{"sweepType", "CASH_SWEEP"}})["success"].flag()) << "nothing yesterday";
	Clock::setLocalTime({2030, 3, 5, 9});
	const JsonValue begun = ask("sweepEndless", {{"sweepType", "GOLD_SWEEP"}, {"sweepAndComplete", "True"}})["data"];
	EXPECT_EQ(begun["userEndless"]["sweepIndexIncrease"].integer(), 5) << "half the floors, and never at once";
	EXPECT_EQ(begun["userEndless"]["sweepCompleteSeconds"].integer(), 300);
	EXPECT_FALSE(ask("startEndless")["success"].flag());
	Clock::setLocalTime({2030, 3, 5, 9, 2, 30});
	const JsonValue done = ask("completeSweep")["data"];
	EXPECT_EQ(done["changeResult"]["user"]["cashCoin"].integer(), 997);
	EXPECT_EQ(done["userEndless"]["currentEndlessIndex"].integer(), 6);
	EXPECT_EQ(done["endlessTollgateRewards"].items().size(), 1u);
	EXPECT_FALSE(ask("sweepEndless", {{"sweepType", "CASH_SWEEP"}})["success"].flag()) << "once a round";

	play(0, 1);
	ask("finishCurrentRound");
	Clock::setLocalTime({2030, 3, 5, 23, 55});
	const JsonValue atOnce = ask("sweepEndless", {{"sweepType", "CASH_SWEEP"}, {"sweepAndComplete", "True"}})["data"];
	EXPECT_EQ(atOnce["userEndless"]["currentEndlessIndex"].integer(), 10);
	EXPECT_EQ(atOnce["changeResult"]["user"]["cashCoin"].integer(), 997 - 9 * 4);
}

TEST_F(HostEndless, TheDayAfterAPlacePaysOnce) {
	play(1, 0);
	const std::string late = begin();
	Clock::setLocalTime({2030, 3, 5, 9});
	const JsonValue answer = finish(late, 0, 3);
	EXPECT_TRUE(answer["success"].flag());
	const JsonValue today = home()["userEndless"];
	EXPECT_FALSE(today["matchLose"].flag()) << "it belonged to yesterday's round";
	EXPECT_GT(today["yesterdayRanking"].integer(), 500);
	const JsonValue paid = ask("receiveEndlessRankingReward")["data"];
	EXPECT_TRUE(paid["userEndless"]["rewardReceive"].flag());
	EXPECT_FALSE(paid["changeResult"]["update"]["endlessRedPointResult"]["rankReward"].flag());
	EXPECT_FALSE(ask("receiveEndlessRankingReward")["success"].flag());

	Clock::setLocalTime({2030, 3, 9, 9});
	EXPECT_EQ(home()["userEndless"]["yesterdayRanking"].integer(), 0) << "nobody was there yesterday";
}

} // namespace
