#include "Game.h"

#include "engine/core/Clock.h"
#include "engine/core/Random.h"

#include <gtest/gtest.h>

#include <set>

using engine::JsonValue;

namespace {

class HostSpecialShops : public testing::Test {
protected:
	HostSpecialShops() {
		engine::Clock::stop(engine::DateTime::parse("2030-03-04 12:00:00"));
		game.makeTeam();
	}
	~HostSpecialShops() override { engine::Clock::follow(); }

	JsonValue user() { return game.ask("/player/userInfo.html")["data"]["user"]; }

	Game game;
};

TEST_F(HostSpecialShops, HonourBuysWhatTheCatalogueSaysAndNothingElse) {
	game.change([](Player& player) { player.user.honorPoint = 300; });
	const auto buy = [&](int item, int count) {
		return game.ask("/honorShop/buyHonorShopItem.html",
			{{"honorShopItemId", std::to_string(item)}, {"count", std::to_string(count)}});
	};
	constexpr int skillBooks = 1, wildFragment = 20, fragments = 21, footballer = 11;
	EXPECT_EQ(buy(skillBooks, 1)["data"]["update"]["userProps"].items()[0]["count"].integer(), 8);
	EXPECT_EQ(buy(wildFragment, 1)["data"]["user"]["popu"].integer(), 1);
	EXPECT_EQ(buy(fragments, 1)["data"]["add"]["userSpalls"].items()[0]["footballerId"].integer(), 10053);
	for (const auto& [item, count] : {std::pair(footballer, 1), {wildFragment, 0}, {wildFragment, -1}, {99, 1}})
		EXPECT_FALSE(buy(item, count)["success"].flag()) << item << " x " << count;
	EXPECT_EQ(user()["honorPoint"].integer(), 300 - 60 - 80 - 150);
}

TEST_F(HostSpecialShops, TheScoutSellsEachOfferOnceAndComesBackWithOthers) {
	const auto open = [&] { return game.ask("/activity/qiutanShop.html")["data"]; };
	const auto buy = [&](const JsonValue& offer) {
		return game.ask("/activity/buyQiutanActivityReward.html", {{"id", offer["id"].toText()}})["success"].flag();
	};
	const JsonValue shop = open();
	EXPECT_EQ(shop["qiutanActivityRewards"].items().size(), 8u);
	const JsonValue offer = shop["qiutanActivityRewards"].items()[0];
	EXPECT_FALSE(buy(offer)) << "without a soul";
	game.change([](Player& player) { player.user.soul = 3000; });
	EXPECT_TRUE(buy(offer));
	EXPECT_FALSE(buy(offer));
	EXPECT_TRUE(open()["qiutanActivityRewards"].items()[0]["buyed"].flag());

	engine::Clock::stop(engine::DateTime::now().addSeconds(double(shop["nextRefreshTime"].integer())));
	const JsonValue next = open();
	EXPECT_NE(next["activityId"].integer(), shop["activityId"].integer());
	EXPECT_FALSE(next["qiutanActivityRewards"].items()[0]["buyed"].flag());
	EXPECT_FALSE(buy(offer)) << "he has left with it";
}

TEST_F(HostSpecialShops, AStarIsOnOfferOnlyWhileTheScoutLooksForHim) {
	constexpr std::int64_t star = 7;
	engine::Random::current().seed(7);
	for (const int day : {4, 22}) {
		engine::Clock::stop({2030, 3, day});
		bool isOnOffer = false;
		for (int visit = 0; visit < 28; ++visit) {
			const JsonValue shop = game.ask("/activity/qiutanShop.html")["data"];
			for (const JsonValue& offer : shop["qiutanActivityRewards"].items())
				isOnOffer = isOnOffer || offer["qiutanRewardId"].integer() == star;
			engine::Clock::stop(engine::DateTime::now().addSeconds(double(shop["nextRefreshTime"].integer())));
		}
		EXPECT_EQ(isOnOffer, day == 22) << day;
	}
}

TEST_F(HostSpecialShops, NewOffersCostCashAndAreLimitedEachDay) {
	game.change([](Player& player) { player.user.cashCoin = 1000; });
	game.ask("/activity/qiutanShop.html");
	std::set<std::int64_t> activities;
	const auto refresh = [&] {
		const JsonValue answer = game.ask("/activity/refreshQiutanShop.html");
		if (answer["success"].flag()) activities.insert(answer["data"]["activityId"].integer());
		return answer["success"].flag();
	};
	EXPECT_TRUE(refresh());
	EXPECT_TRUE(refresh());
	EXPECT_FALSE(refresh());
	EXPECT_EQ(activities.size(), 2u);
	EXPECT_EQ(user()["cashCoin"].integer(), 1000 - 2 * 10);
	engine::Clock::stop(engine::DateTime::now().addDays(1));
	EXPECT_TRUE(refresh());
	EXPECT_EQ(user()["cashCoin"].integer(), 1000 - 2 * 10) << "he has come by himself";
	EXPECT_TRUE(refresh());
	EXPECT_EQ(user()["cashCoin"].integer(), 1000 - 3 * 10);
}

} // namespace
