#include "Game.h"

#include "engine/core/Clock.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/social/UserMailDao.h"
#include "game/data/time/GameTime.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

using engine::Clock;
using engine::DateTime;

namespace {

struct HostClock : testing::Test {
	Game game;

	HostClock() { Clock::stop({2030, 3, 4, 12}); }
	~HostClock() override { Clock::follow(); }

	bool does(const std::string& path, std::multimap<std::string, std::string> fields = {}) {
		return game.ask(path, std::move(fields))["success"].flag();
	}
	User user() {
		User found;
		game.change([&](Player& player) { found = player.user; });
		return found;
	}
	std::int64_t fact(const char* name) {
		std::int64_t value = 0;
		game.change([&](Player& player) { value = player.fact(name); });
		return value;
	}
	void pass(double days) { Clock::setLocalTime(DateTime::now().addDays(days)); }
};

// All these take a day at most.
TEST_F(HostClock, WhatBeganWhileItWasAYearAheadTakesNoLongerOnceItIsRight) {
	pass(365);
	game.makeTeam();
	game.change([](Player& player) {
		player.user.level = player.gameData().auctionActiveLevel;
		addProp(player, 901, 1);
		UserDevilTrain run;
		run.id = 1;
		run.status = UserDevilTrain::STA_TIWUING;
		run.tiwuEndTimeString = (DateTime::now() + 3600).toText();
		player.add(run);
		const std::int64_t day = DateTime::now().totalMilliseconds() / 86'400'000;
		player.setFact("periodCardDay", day);
		player.setFact("periodCardEnd", day + 30);
	});
	EXPECT_TRUE(
		does("/business/auction.html", {{"auctionLevel", "1"}, {"props[0].propId", "901"}, {"props[0].count", "1"}}));
	EXPECT_TRUE(does("/recruit/freeDraw.html", {{"marketType", "MIDDLE"}}));
	EXPECT_TRUE(does("/friend/requestFriend.html", {{"requestId", "900001"}}));
	EXPECT_TRUE(does("/sign/signIn.html"));
	EXPECT_TRUE(does("/cose/say.html", {{"startId", "0"}, {"content", "Happy new year!"}}));
	pass(-365);
	EXPECT_EQ(user().loginDays, 1);
	const auto lines = game.ask("/cose/say.html", {{"startId", "0"}, {"content", "Oh."}})["data"]["coseList"];
	EXPECT_EQ(lines[0]["content"].text(), "Oh.");
	const std::int64_t cash = user().cashCoin, saved = fact("pocketMoney");
	EXPECT_EQ(game.ask("/recharge/loadRechargeInfo.html")["data"]["periodRechargeCardLeftDays"].integer(), 30);
	pass(1);
	EXPECT_EQ(user().loginDays, 2);
	EXPECT_EQ(user().cashCoin, cash + 100) << "season ticket";
	EXPECT_EQ(fact("pocketMoney"), saved + 100);
	EXPECT_EQ(game.ask("/recharge/loadRechargeInfo.html")["data"]["periodRechargeCardLeftDays"].integer(), 29);
	const auto auctions = game.ask("/business/loadAuctionData.html")["data"]["userAuctions"];
	EXPECT_TRUE(does("/business/receiveAuction.html", {{"userAuctionId", auctions[0]["id"].toText()}}));
	EXPECT_TRUE(does("/recruit/freeDraw.html", {{"marketType", "MIDDLE"}}));
	EXPECT_EQ(game.ask("/friend/listFriends.html")["data"]["friendCount"].integer(), 1);
	EXPECT_TRUE(does("/sign/signIn.html"));
	game.change([](Player&) {
		EXPECT_TRUE(DaoManager::userDevilTrainDao->findById(1)->isCanReceive());
		EXPECT_EQ(DaoManager::userMailDao->listTopMails(50).size(), 2u);
	});
}

TEST_F(HostClock, ADayThatComesAgainIsNoNewOne) {
	game.makeTeam();
	EXPECT_EQ(user().loginDays, 1);
	for (const double days : {-1.0, 1.0, -365.0, 365.0, -0.5, 0.5}) {
		pass(days);
		EXPECT_EQ(user().loginDays, 1) << days;
	}
	pass(1);
	EXPECT_EQ(user().loginDays, 2);

	EXPECT_TRUE(does("/sign/signIn.html"));
	for (const double days : {1.0, -1.0}) pass(days), user();
	EXPECT_FALSE(does("/sign/signIn.html")) << "twice on one day";
	pass(1);
	EXPECT_TRUE(does("/sign/signIn.html")) << "on a day that had begun before";
}

TEST_F(HostClock, AYearWithoutPlayTakesNoPresentAndBringsNoFortune) {
	game.makeTeam();
	const std::int64_t saved = fact("pocketMoney");
	pass(365);
	EXPECT_EQ(fact("pocketMoney"), saved + 30 * 100);
	const auto letters = game.ask("/player/userInfo.html")["data"]["userMails"];
	ASSERT_EQ(letters.items().size(), 1u);
	EXPECT_EQ(letters[0]["rewardId"].integer(), 8701);
	EXPECT_GT(letters[0]["reserveTimeFormate"].text(), DateTime::now().toText());
}

TEST_F(HostClock, TheBoxesForSigningInCloseInTheSameMonthOfAnotherYear) {
	game.makeTeam();
	const auto boxes = [&] { return game.ask("/sign/loadUserSignInfo.html")["data"]["userWeekSignRewards"]; };
	const auto isFull = [&] { return boxes()[0]["finished"].flag(); };
	for (int day = 0; day < 7; ++day, pass(1)) EXPECT_TRUE(does("/sign/signIn.html"));
	EXPECT_TRUE(isFull());
	EXPECT_TRUE(does("/sign/receiveWeekSignReward.html", {{"id", boxes()[0]["id"].toText()}}));
	pass(365);
	EXPECT_FALSE(isFull());
	std::vector<std::int64_t> sent;
	const auto letters = game.ask("/player/userInfo.html")["data"]["userMails"];
	for (const engine::JsonValue& letter : letters.items())
		if (letter["mailTitle"].text() == "Signing in") sent.push_back(letter["rewardId"].integer());
	EXPECT_EQ(sent, (std::vector<std::int64_t>{8112, 8121})) << "what was earned and not collected comes by mail";
}

} // namespace
