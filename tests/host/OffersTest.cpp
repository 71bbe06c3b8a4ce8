#include "Game.h"
#include "engine/core/Clock.h"

#include <gtest/gtest.h>

using engine::Clock;
using engine::JsonValue;

namespace {

// What the hub of the activities offers every day.
struct HostOffers : testing::Test, Game {
	HostOffers() {
		Clock::stop({2030, 3, 4, 11});
		makeTeam();
	}
	~HostOffers() override { Clock::follow(); }

	bool can(const std::string& path, std::multimap<std::string, std::string> fields = {}) {
		return ask(path, std::move(fields))["success"].flag();
	}
	JsonValue stored() { return ask("/player/userInfo.html")["data"]; }
};

TEST_F(HostOffers, HealingComesOnceInItsHours) {
	const auto heal = [&] { return can("/activity/zhiliao.html"); };
	const std::int64_t before = stored()["user"]["pvePower"].integer();
	EXPECT_FALSE(heal());
	Clock::stop({2030, 3, 4, 13, 59});
	EXPECT_TRUE(ask("/player/refreshUserInfo.html")["data"]["canZhiliao"].flag());
	EXPECT_TRUE(heal());
	EXPECT_FALSE(heal());
	EXPECT_GT(stored()["user"]["pvePower"].integer(), before);
	Clock::stop({2030, 3, 4, 20});
	EXPECT_FALSE(heal());
	const JsonValue hours = ask("/activity/loadZhiliaoRecord.html")["data"]["details"];
	EXPECT_EQ(hours[0]["status"].integer(), 2);
	EXPECT_EQ(hours[1]["status"].integer(), 3);
	EXPECT_EQ(hours[2]["status"].integer(), 1);
	Clock::stop({2030, 3, 5, 12});
	EXPECT_TRUE(heal());
}

TEST_F(HostOffers, TheFundIsBoughtOnceAndPaysEachMilestoneOnce) {
	const JsonValue steps = stored()["userGrowthFundDetails"];
	const auto receive = [&](int step) {
		return can(
			"/fund/receiveReward.html", {{"userGrowthFundDetailId", std::to_string(steps[step]["id"].integer())}});
	};
	const auto buy = [&] { return can("/fund/buyFund.html"); };
	change([](Player& player) {
		player.user.level = 5;
		player.user.cashCoin = 2000;
		player.user.vipLevel = 1;
	});
	EXPECT_FALSE(buy());
	EXPECT_FALSE(receive(0)) << "not bought yet";
	change([](Player& player) { player.user.vipLevel = 2; });
	EXPECT_TRUE(buy());
	EXPECT_FALSE(buy());
	EXPECT_TRUE(receive(0));
	EXPECT_FALSE(receive(0));
	EXPECT_FALSE(receive(1)) << "level 10";
	EXPECT_EQ(stored()["user"]["cashCoin"].integer(), 2000 - 480 + 50);
}

TEST_F(HostOffers, PresentsOpenWithTheNumberOfBuyers) {
	const JsonValue presents = stored()["userWelfares"];
	const auto receive = [&](int present) {
		return can(
			"/welfare/receiveReward.html", {{"userWelfareId", std::to_string(presents[present]["id"].integer())}});
	};
	EXPECT_TRUE(receive(0));
	EXPECT_FALSE(receive(0));
	EXPECT_FALSE(receive(2)) << "150 buyers";
	for (int day = 5; day < 8; ++day) {
		Clock::stop({2030, 3, day, 12});
		ask("/player/refreshUserInfo.html");
	}
	EXPECT_TRUE(receive(2));
}

} // namespace
