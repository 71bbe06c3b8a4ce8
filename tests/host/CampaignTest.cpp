#include "Campaign.h"
#include "engine/core/Clock.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/shop/Prop.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

TEST(HostCampaign, TheFirstWinPaysMoreAndOpensTheNextTollgate) {
	Campaign game;
	const JsonValue before = game.stored()["user"];
	EXPECT_EQ(game.play(50101, 1, 1)["data"]["score"].integer(), 1);
	EXPECT_TRUE(game.tollgate(50102).isNull());

	const JsonValue won = game.play(50101, 3, 1)["data"];
	EXPECT_EQ(won["starLevel"].integer(), 2);
	EXPECT_EQ(won["rewardResult"]["coin"].integer(), 600);
	EXPECT_EQ(won["changeResult"]["add"]["userLegendTollgate"][0]["legendTollgateId"].integer(), 50102);
	const JsonValue again = game.play(50101, 1, 0)["data"];
	EXPECT_EQ(again["rewardResult"]["coin"].integer(), 300);
	EXPECT_EQ(game.tollgate(50101)["starLevel"].integer(), 2) << "the best result stays";

	const JsonValue after = game.stored()["user"];
	EXPECT_EQ(after["pvePower"].integer(), before["pvePower"].integer() - 3 * 6);
	EXPECT_GT(after["level"].integer(), before["level"].integer());
}

TEST(HostCampaign, AResultCountsOnceAndOnlyForTheMatchThatWasStarted) {
	Campaign game;
	const std::string given_up = Campaign::recordOf(game.start(50101)), record = Campaign::recordOf(game.start(50101));
	EXPECT_FALSE(game.finish(given_up, 50101, 3, 0)["success"].flag());
	EXPECT_FALSE(game.finish(record, 50102, 3, 0)["success"].flag());
	EXPECT_FALSE(
		game.ask("/pve/tollgateFinished.html",
				{{"tollgateId", "50101"}, {"myScore", "3"}, {"opponentScore", "0"},
					{"userLegendTollgateRecordId", record}, {"finishType", "NORMAL"}, {"code", "made up"}})["success"]
			.flag());

	const JsonValue first = game.finish(record, 50101, 3, 0)["data"];
	const JsonValue second = game.finish(record, 50101, 5, 0)["data"];
	EXPECT_EQ(second["myScore"].integer(), 3);
	EXPECT_EQ(second["rewardResult"].toText(), first["rewardResult"].toText());
	const JsonValue &user = first["changeResult"]["user"], &later = second["changeResult"]["user"];
	EXPECT_EQ(later["gameCoin"].integer(), user["gameCoin"].integer());
	EXPECT_GT(later["version"].integer(), user["version"].integer() + 10) << "a game that missed the answer loads anew";

	const JsonValue left = game.finish(Campaign::recordOf(game.start(50102)), 50102, 0, 0, "ABANDON")["data"];
	EXPECT_EQ(left["score"].integer(), 0);
	EXPECT_EQ(left["rewardResult"]["coin"].integer(), 0);
}

TEST(HostCampaign, RefusalsSayWhatIsMissing) {
	Campaign game;
	EXPECT_EQ(game.start(50102)["code"].integer(), VHResponse::CODE_FAILED);
	game.change([](Player& player) { addProp(player, Prop::SWEEP_PROP_ID, 1); });
	game.play(50101, 1, 1);
	EXPECT_FALSE(game.onTollgate("sweepTollgate", 50101)["success"].flag()) << "not won yet";
	game.play(50101, 3, 0);
	EXPECT_TRUE(game.onTollgate("sweepTollgate", 50101)["success"].flag());
	EXPECT_FALSE(game.onTollgate("sweepTollgate", 50101)["success"].flag()) << "no ticket";

	game.change([](Player& player) { player.user.packageSize = 1; });
	EXPECT_EQ(game.start(50101)["code"].integer(), VHResponse::CODE_FAILED_PACKAGE_FULL);
	game.change([](Player& player) {
		player.user.packageSize = 100;
		player.user.pvePower = 5;
	});
	EXPECT_EQ(game.start(50101)["code"].integer(), VHResponse::CODE_FAILED_PVE_POWER_NOT_ENOUGH);
	EXPECT_EQ(game.stored()["user"]["pvePower"].integer(), 5);
}

TEST(HostCampaign, WhatANewerGameHasAddedOpensAtTheNextLogin) {
	Campaign game;
	game.play(50101, 3, 0);
	game.change([](Player& player) { player.remove(*DaoManager::userLegendTollgateDao->getById(50102)); });
	game.logIn();
	EXPECT_TRUE(game.tollgate(50102)["enabled"].flag());
}

// As far as a full load of energy leads: through the valley and to the gate of the elite.
struct HostCampaignRoad : testing::Test {
	Campaign game;

	void SetUp() override {
		for (int id = 50101; id <= 50115; ++id)
			ASSERT_TRUE(game.play(id, 3, id == 50115 ? 1 : 0)["success"].flag()) << id;
		for (int id = 50201; id <= 50205; ++id) ASSERT_TRUE(game.play(id, 1, 0)["success"].flag()) << id;
		game.change([](Player& player) { player.user.pvePower = 120; });
	}
};

TEST_F(HostCampaignRoad, StarsFillTheBoxesOfAChapter) {
	const auto open = [&](int box) {
		return game.ask(
			"/pve/legendChapterPassReward.html", {{"legendChapterId", "1"}, {"rewardIndex", std::to_string(box)}});
	};
	const std::int64_t coins = game.stored()["user"]["gameCoin"].integer();
	const JsonValue first = open(0)["data"];
	EXPECT_EQ(first["user"]["gameCoin"].integer(), coins + 2000);
	EXPECT_TRUE(first["update"]["userLegendChapter"][0]["reward1Received"].flag());
	EXPECT_FALSE(open(0)["success"].flag()) << "only once";
	EXPECT_TRUE(open(1)["success"].flag());
	EXPECT_FALSE(open(2)["success"].flag()) << "one star short";
	EXPECT_FALSE(open(3)["success"].flag());
}

TEST_F(HostCampaignRoad, TheEliteHasFewPlaysADayAndSellsMore) {
	EXPECT_TRUE(game.tollgate(60001)["enabled"].flag());
	game.change([](Player& player) {
		player.user.vipLevel = 2;
		player.user.cashCoin = 1000;
		addProp(player, Prop::SWEEP_PROP_ID, 1);
	});
	const std::int64_t cash = game.play(60001, 2, 0)["data"]["changeResult"]["user"]["cashCoin"].integer();
	EXPECT_EQ(cash, 1020) << "the first win brings something on top";
	EXPECT_TRUE(game.onTollgate("sweepTollgate", 60001)["success"].flag());
	EXPECT_FALSE(game.start(60001)["success"].flag()) << "two plays a day";

	const JsonValue bought = game.onTollgate("tollgateBuyStart", 60001)["data"]["changeResult"];
	EXPECT_EQ(bought["user"]["cashCoin"].integer(), cash - 20);
	EXPECT_EQ(bought["update"]["userLegendTollgate"][0]["todayPlayTimes"].integer(), 3);
	EXPECT_FALSE(
		game.ask("/pve/buyTollgatrChallengeChance.html", {{"tollgateId", "60001"}, {"count", "99"}})["success"].flag());

	engine::Clock::stop(engine::DateTime::now().addDays(1));
	EXPECT_EQ(
		game.onTollgate("tollgateBuyStart", 60001)["data"]["changeResult"]["user"]["cashCoin"].integer(), cash - 20)
		<< "asked before midnight, answered on the next day, which has plays of its own";

	game.play(60001, 2, 0);
	EXPECT_FALSE(game.start(60001)["success"].flag());
	EXPECT_TRUE(
		game.ask("/pve/buyTollgatrChallengeChance.html", {{"tollgateId", "60001"}, {"count", "1"}})["success"].flag());
	EXPECT_TRUE(game.start(60001)["success"].flag()) << "bought before";
	engine::Clock::follow();
}

} // namespace
