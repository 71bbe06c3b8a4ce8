#include "Game.h"

#include "engine/core/Clock.h"
#include "game/data/device/ChannelToken.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostPurchase : public testing::Test {
public:
	Game game;

	HostPurchase() {
		game.makeTeam();
		save(10'000);
	}
	void save(std::int64_t pocketMoney) {
		game.change([=](Player& player) { player.setFact("pocketMoney", pocketMoney); });
	}
	std::string order(const char* id, const char* type) {
		return game.ask("/channel/payRequestKTUWP.html", {{"rechargeId", id}, {"rechargeType", type}})["message"]
			.text();
	}
	JsonValue pay(const std::string& order, const std::string& token) {
		return game.ask("/channel/paid.html", {{"orderId", order}, {"token", token}});
	}
	JsonValue check(const std::string& order) { return game.ask("/channel/payCheck.html", {{"orderId", order}}); }
	std::int64_t cash() { return game.ask("/player/userInfo.html")["data"]["user"]["cashCoin"].integer(); }
};

TEST_F(HostPurchase, APaidOrderIsCreditedOnce) {
	const std::int64_t before = cash();
	const std::string first = order("1", "0");
	EXPECT_EQ(check(first)["code"].integer(), 10); // not paid yet
	EXPECT_FALSE(pay(first, channelToken("another order"))["success"].flag());
	EXPECT_TRUE(pay(first, channelToken(first))["success"].flag());
	EXPECT_TRUE(check(first)["success"].flag());
	const std::int64_t gained = cash() - before;
	EXPECT_GT(gained, 0);
	EXPECT_FALSE(pay(first, channelToken(first))["success"].flag());
	EXPECT_FALSE(check(first)["success"].flag());
	EXPECT_EQ(cash() - before, gained);

	const std::string second = order("1", "0"); // without the gift of the first time
	pay(second, channelToken(second));
	EXPECT_TRUE(check(second)["success"].flag());
	EXPECT_LT(cash() - before, 2 * gained);
	EXPECT_TRUE(game.ask("/recharge/loadRechargeInfo.html")["data"]["rechargedList"][0].flag());
}

TEST_F(HostPurchase, ThePocketMoneyOfADayPaysTheSmallestPackage) {
	save(0);
	const std::string small = order("1", "0"), large = order("6", "0");
	EXPECT_FALSE(pay(small, channelToken(small))["success"].flag());
	engine::Clock::stop(engine::DateTime::now().addDays(1));
	EXPECT_EQ(game.ask("/channel/storeOrder.html", {{"orderId", small}})["data"]["pocketMoney"].integer(), 100);
	EXPECT_FALSE(pay(large, channelToken(large))["success"].flag());
	EXPECT_TRUE(pay(small, channelToken(small))["success"].flag());
	engine::Clock::follow();
}

TEST_F(HostPurchase, AGameThatEndedBeforeTheCheckFindsItsCashAtTheNextLogin) {
	const std::int64_t before = cash();
	const std::string paid = order("1", "0");
	pay(paid, channelToken(paid));
	EXPECT_EQ(cash(), before);
	game.restartHost();
	game.logIn();
	EXPECT_EQ(cash(), before + 120);
	EXPECT_FALSE(check(paid)["success"].flag());
	game.logIn();
	EXPECT_EQ(cash(), before + 120);
}

TEST_F(HostPurchase, APackIsSoldOnceToWhoHasReachedItsLevel) {
	engine::Clock::stop(engine::DateTime::parse("2030-03-25 12:00:00")); // an activity makes it cheaper
	const std::string bought = order("1", "0");
	pay(bought, channelToken(bought));
	check(bought);
	const JsonValue records = game.ask("/player/userInfo.html")["data"]["userVipRecords"];
	ASSERT_EQ(records.items().size(), 2u); // one for VIP 0
	const auto buy = [&](std::int64_t id) {
		return game.ask("/vip/buyReward.html", {{"id", std::to_string(id)}, {"isDiscount", "False"}});
	};
	const std::int64_t before = cash(), first = records.items()[1]["id"].integer();
	EXPECT_FALSE(buy(0)["success"].flag());
	engine::Clock::stop(engine::DateTime::parse("2030-05-20 12:00:00"));
	EXPECT_FALSE(
		game.ask("/vip/buyReward.html", {{"id", std::to_string(first)}, {"isDiscount", "True"}})["success"].flag());
	engine::Clock::stop(engine::DateTime::parse("2030-03-25 12:00:00"));
	EXPECT_TRUE(buy(first)["success"].flag());
	EXPECT_FALSE(buy(first)["success"].flag());
	EXPECT_EQ(cash(), before - 20);

	EXPECT_TRUE(game.ask("/activity/receiveFirstRechargeReward.html")["success"].flag());
	EXPECT_FALSE(game.ask("/activity/receiveFirstRechargeReward.html")["success"].flag());
	engine::Clock::follow();
}

TEST_F(HostPurchase, TheCardPaysEveryDay) {
	const std::string card = order("1", "1");
	pay(card, channelToken(card));
	check(card);
	EXPECT_EQ(order("1", "1"), "Your card is still running.");
	const std::int64_t before = cash();
	engine::Clock::stop(engine::DateTime::now().addDays(2));
	const std::int64_t gained = cash() - before;
	EXPECT_GT(gained, 0);
	engine::Clock::stop(engine::DateTime::now().addDays(27));
	EXPECT_EQ(order("1", "1"), "Your card is still running.");
	engine::Clock::stop(engine::DateTime::now().addDays(1));
	EXPECT_NE(order("1", "1"), "Your card is still running.") << "with its last day it can be bought again";
	engine::Clock::stop(engine::DateTime::now().addDays(400));
	EXPECT_LE(cash() - before, 31 * gained / 2) << "and not beyond its end";
	engine::Clock::follow();
}

} // namespace
