#include "Game.h"
#include "engine/core/Clock.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

TEST(HostPresents, OnlineRewardsComeOneAfterTheOtherAndEachInItsTime) {
	engine::Clock::setLocalTime({2030, 3, 5, 12}); // the ten minutes pass on one day
	Game game;
	game.makeTeam();
	const JsonValue rewards = game.ask("/player/userInfo.html")["data"]["userOnlineRewards"];
	const std::string first = std::to_string(rewards.items()[0]["id"].integer());
	const std::string second = std::to_string(rewards.items()[1]["id"].integer());
	const auto finish = [&](const std::string& id) {
		return game.ask("/onlineReward/finishReward.html", {{"id", id}});
	};
	const auto receive = [&](const std::string& id) {
		return game.ask("/onlineReward/receiveReward.html", {{"id", id}});
	};

	EXPECT_FALSE(receive(second)["success"].flag());
	EXPECT_TRUE(finish(first)["data"]["update"]["userOnlineRewards"].items()[0]["finished"].flag());
	const std::int64_t before = finish(first)["data"]["user"]["gameCoin"].integer();
	EXPECT_GT(receive(first)["data"]["user"]["gameCoin"].integer(), before);
	EXPECT_FALSE(receive(first)["success"].flag());
	EXPECT_FALSE(receive(second)["success"].flag());
	engine::Clock::stop(engine::DateTime::now() + 10 * 60);
	EXPECT_TRUE(receive(second)["success"].flag());

	engine::Clock::stop(engine::DateTime::now().addDays(1));
	EXPECT_TRUE(receive(first)["success"].flag());
	engine::Clock::follow();
}

TEST(HostPresents, AGiftCodeWorksOnceAndItsGoodsComeWithTheNextRefresh) {
	Game game;
	game.makeTeam();
	const auto refresh = [&] { return game.ask("/player/refreshUserInfo.html")["data"]["changeResult"]; };
	const auto redeem = [&](const char* code) {
		return game.ask("/exchangeRewardCode.html", {{"giftPackageCode", code}})["success"].flag();
	};
	const std::int64_t before = refresh()["user"]["gameCoin"].integer();
	EXPECT_FALSE(redeem("KICKOF"));
	EXPECT_TRUE(redeem(" kickoff "));
	EXPECT_FALSE(redeem("KICKOFF"));
	const JsonValue after = refresh();
	EXPECT_EQ(after["user"]["gameCoin"].integer(), before + 5000);
	EXPECT_EQ(after["update"]["userProps"].items().size(), 1u);

	EXPECT_TRUE(redeem("HOMETOWN"));
	game.restartHost();
	EXPECT_GT(refresh()["user"]["version"].integer(), after["user"]["version"].integer() + 10)
		<< "the host has forgotten what it hadn't told: the game loads all of it anew";
}

TEST(HostPresents, OnlyBoughtCashIsGivenBackAndOnlyOnce) {
	Game game;
	game.makeTeam();
	EXPECT_FALSE(game.ask("/player/rebate4Test.html")["success"].flag());
	game.change([](Player& player) { player.user.rechargeCount = 300; });
	EXPECT_TRUE(game.logIn()["data"]["rebateLinkEnabled"].flag());
	EXPECT_EQ(game.ask("/player/rebate4Test.html")["data"]["amount"].integer(), 300);
	EXPECT_FALSE(game.ask("/player/rebate4Test.html")["success"].flag());
	EXPECT_FALSE(game.logIn()["data"]["rebateLinkEnabled"].flag());
}

} // namespace
