#include "Game.h"

#include "engine/core/Clock.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostShop : public testing::Test {
protected:
	HostShop() { game.makeTeam(); }
	~HostShop() override { engine::Clock::follow(); }

	JsonValue buy(int article, int count) {
		return game.ask("/cashShop/buyCashShopItem.html",
			{{"cashShopItemId", std::to_string(article)}, {"count", std::to_string(count)}});
	}
	std::int64_t cash() { return game.ask("/player/userInfo.html")["data"]["user"]["cashCoin"].integer(); }

	Game game;
};

constexpr int energyDrink = 1, collectorsCase = 3, sweepTicket = 4, room = 5, skillBook = 6;

TEST_F(HostShop, EnergyIsBoughtOnceADayAndDrunkBeyondTheUsualLimit) {
	engine::Clock::stop(engine::DateTime::parse("2030-03-04 12:00:00"));
	const JsonValue bought = buy(energyDrink, 1)["data"];
	EXPECT_EQ(bought["user"]["cashCoin"].integer(), 70);
	EXPECT_EQ(bought["add"]["userCashShopItems"].items()[0]["todayAmount"].integer(), 1);
	EXPECT_FALSE(buy(energyDrink, 1)["success"].flag());
	EXPECT_EQ(cash(), 70);

	const JsonValue used = game.ask("/prop/useProp.html", {{"propId", "918"}})["data"]["changeResult"];
	EXPECT_EQ(used["user"]["pvePower"].integer(), 160);
	EXPECT_EQ(used["update"]["userProps"].items()[0]["count"].integer(), 2);

	engine::Clock::stop(engine::DateTime::parse("2030-03-05 00:00:01"));
	EXPECT_TRUE(buy(energyDrink, 1)["success"].flag());
	EXPECT_EQ(cash(), 40);
}

TEST_F(HostShop, NobodyBuysMoreADayThanHisVipLevelAllows) {
	std::int32_t allowed = 0;
	game.change([&](Player& player) {
		player.user.vipLevel = 3;
		player.user.cashCoin = 1'000'000;
		allowed = player.vip().trainTimes;
	});
	ASSERT_GT(allowed, 0);
	const auto buyTrainings = [&](std::int32_t count) {
		return game.ask("/trade/buyTrainChance.html", {{"count", std::to_string(count)}})["message"].text();
	};
	EXPECT_EQ(buyTrainings(allowed + 1), "You can buy " + std::to_string(allowed) + " more today.");
	EXPECT_EQ(buyTrainings(allowed), "");
	EXPECT_EQ(buyTrainings(1), "No more of this today.");
}

TEST_F(HostShop, APriceRisesWithEachPurchaseOfADay) {
	game.change([](Player& player) {
		player.user.vipLevel = 12;
		player.user.cashCoin = 1000;
	});
	buy(collectorsCase, 1);
	buy(collectorsCase, 3);
	EXPECT_EQ(cash(), 1000 - 20 - 20 - 30 - 30);
	game.ask("/trade/buyTrainChance.html", {{"count", "4"}});
	EXPECT_EQ(cash(), 900 - 10 - 10 - 10 - 20);
}

TEST_F(HostShop, NothingIsSoldToWhoMayNotHaveItOrCannotPay) {
	const struct {
		int article, count;
		std::int64_t code;
	} refused[] = {{sweepTicket, 1, 1}, {room, 3, 4}, {skillBook, 2, 1}, {skillBook, 0, 1}, {skillBook, -1, 1},
		{skillBook, 21, 1}, {99, 1, 1}};
	for (const auto& [article, count, code] : refused) {
		const JsonValue answer = buy(article, count);
		EXPECT_FALSE(answer["success"].flag()) << article << " x " << count;
		EXPECT_EQ(answer["code"].integer(), code) << article << " x " << count;
	}
	EXPECT_EQ(buy(skillBook, 21)["message"].text(), "You can buy 20 more today.");
	EXPECT_EQ(cash(), 100);
	game.change([](Player& player) { player.user.cashCoin = 10000; });
	EXPECT_TRUE(buy(room, 20)["success"].flag());
	EXPECT_FALSE(buy(room, 1)["success"].flag());
}

} // namespace
