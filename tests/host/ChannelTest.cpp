#include "Game.h"

#include "engine/core/Clock.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostPurchase : public testing::Test {
public:
	Game game;

	HostPurchase() { game.makeTeam(); }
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

TEST_F(HostPurchase, TheCardPaysEveryDay) {
	const std::string card = order("1", "1");
	pay(card, channelToken(card));
	check(card);
	EXPECT_EQ(order("1", "1"), "Your card is still running.");
	const std::int64_t before = cash();
	engine::Clock::stop(engine::DateTime::now().addDays(2));
	const std::int64_t gained = cash() - before;
	engine::Clock::follow();
	EXPECT_GT(gained, 0);
}

} // namespace
