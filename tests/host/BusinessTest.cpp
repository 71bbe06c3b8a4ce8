#include "Game.h"

#include "game/data/club/ConsortiumTaskDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
#include "game/data/shop/UserPropDao.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

#include <set>

using engine::JsonValue;

namespace {

constexpr std::int64_t pennant = 901; // worth 1000

class HostBusiness : public testing::Test {
protected:
	HostBusiness() {
		game.makeTeam();
		game.change([](Player& player) {
			player.user.level = 20;
			player.user.gameCoin = 100'000;
			player.user.cashCoin = 100;
			addProp(player, pennant, 3);
		});
		game.logIn(); // a team of that level has tasks
	}

	bool done(const std::string& path, std::multimap<std::string, std::string> fields = {}) {
		return game.ask("/business/" + path + ".html", std::move(fields))["success"].flag();
	}
	JsonValue sell(const std::string& level, const std::string& count) {
		return game.ask("/business/auction.html",
			{{"auctionLevel", level}, {"props[0].propId", std::to_string(pennant)}, {"props[0].count", count}});
	}
	User user() {
		User found;
		game.change([&](Player& player) { found = player.user; });
		return found;
	}
	std::vector<UserConsortiumTask> tasks() {
		std::vector<UserConsortiumTask> found;
		game.change([&](Player&) { found = DaoManager::userConsortiumTaskDao->listCurrentTasks(); });
		return found;
	}

	Game game;
};

TEST_F(HostBusiness, FanEventsAreLimitedAndRaiseTheFansLevel) {
	EXPECT_FALSE(done("addFans", {{"spendId", "3"}})); // festivals are for VIPs
	EXPECT_TRUE(done("addFans", {{"spendId", "2"}}));
	EXPECT_TRUE(done("addFans", {{"spendId", "2"}}));
	EXPECT_TRUE(done("addFans", {{"spendId", "1"}}));
	EXPECT_FALSE(done("addFans", {{"spendId", "1"}})); // three a day
	EXPECT_EQ(user().fanExp, 60 + 60 + 20);
	EXPECT_EQ(user().fanLevel, 2);
	EXPECT_EQ(user().cashCoin, 60);
	EXPECT_TRUE(done("upgradeBusiness"));
	EXPECT_TRUE(done("upgradeBusiness"));
	EXPECT_TRUE(done("addFans", {{"spendId", "1"}})); // a larger business holds more of them
}

TEST_F(HostBusiness, AnAuctionTakesWhatIsOwnedAndPaysOnce) {
	EXPECT_FALSE(sell("2", "4")["success"].flag());
	EXPECT_FALSE(sell("2", "-1")["success"].flag());
	const JsonValue opened = sell("2", "2");
	const JsonValue sale = opened["data"]["auctionData"]["userAuctions"].items()[0];
	EXPECT_EQ(sale["gameCoin"].integer(), 2500);
	EXPECT_FALSE(sell("2", "1")["success"].flag()); // that level is busy
	const std::string id = std::to_string(sale["id"].integer());
	EXPECT_FALSE(done("receiveAuction", {{"userAuctionId", id}})); // it still runs

	game.change([](Player& player) {
		std::string known = player.note("auctions");
		const std::size_t year = known.find("endTimeString\":\"") + 16;
		player.setNote("auctions", known.replace(year, 4, "2001"));
	});
	EXPECT_TRUE(done("receiveAuction", {{"userAuctionId", id}}));
	EXPECT_FALSE(done("receiveAuction", {{"userAuctionId", id}}));
	EXPECT_EQ(user().gameCoin, 102'500);
}

TEST_F(HostBusiness, ATaskIsAcceptedWithinTheLimitAndPaidOnce) {
	const auto offered = tasks();
	ASSERT_EQ(offered.size(), 6u);
	const auto id = [&](std::size_t index) { return std::to_string(offered[index].id); };
	for (const std::size_t index : {0, 1, 2}) EXPECT_TRUE(done("receiveConsortiumTask", {{"id", id(index)}}));
	EXPECT_FALSE(done("receiveConsortiumTask", {{"id", id(3)}}));
	EXPECT_TRUE(done("buyConsortiumTask", {{"count", "1"}}));
	EXPECT_TRUE(done("receiveConsortiumTask", {{"id", id(3)}}));
	game.change([](Player& player) { Midnight::run(player); });
	EXPECT_FALSE(done("buyConsortiumTask", {{"count", "1"}})) << "no place would come of it: all four are under way";

	EXPECT_FALSE(done("receiveConsortiumTaskReward", {{"id", id(0)}}));
	std::int64_t credit = 0;
	game.change([&](Player& player) {
		UserConsortiumTask task = offered[0];
		task.status = UserConsortiumTask::FINISHED_STATUS;
		player.update(task);
		credit = DaoManager::consortiumTaskDao->getById(task.consortiumTaskId)->gongxian;
	});
	EXPECT_TRUE(done("refreshConsortiumTask")); // leaves alone what waits to be paid
	std::set<std::int64_t> now;
	for (const UserConsortiumTask& task : tasks()) now.insert(task.id);
	EXPECT_EQ(now.size(), 6u);
	EXPECT_TRUE(now.contains(offered[0].id));
	EXPECT_FALSE(now.contains(offered[1].id));
	EXPECT_TRUE(done("receiveConsortiumTaskReward", {{"id", id(0)}}));
	EXPECT_FALSE(done("receiveConsortiumTaskReward", {{"id", id(0)}}));
	EXPECT_EQ(user().gongxian, credit);

	const std::int64_t cash = user().cashCoin;
	const auto finishAll = [&](const char* status) {
		game.change([&](Player& player) {
			for (UserConsortiumTask& task : DaoManager::userConsortiumTaskDao->listCurrentTasks()) {
				task.status = status;
				player.update(task);
			}
		});
	};
	finishAll(UserConsortiumTask::FINISHED_STATUS);
	EXPECT_FALSE(done("refreshConsortiumTask")) << "there is no place for another";
	finishAll(UserConsortiumTask::RECEIVED_STATUS);
	EXPECT_FALSE(done("refreshConsortiumTask")) << "none could be accepted today";
	EXPECT_EQ(user().cashCoin, cash);
	game.change([](Player& player) { player.user.cashCoin = 0; });
	EXPECT_EQ(game.ask("/business/refreshConsortiumTask.html", {})["code"].integer(), VHResponse::CODE_FAILED)
		<< "more cash wouldn't help";
}

TEST_F(HostBusiness, ATaskOfYesterdayTakesNoneOfTodays) {
	const auto acceptAll = [&] { // as many as are allowed
		std::ptrdiff_t accepted = 0;
		for (const UserConsortiumTask& task : tasks())
			accepted += done("receiveConsortiumTask", {{"id", std::to_string(task.id)}});
		return accepted;
	};
	EXPECT_EQ(acceptAll(), 3);
	game.change([](Player& player) { Midnight::run(player); });
	EXPECT_EQ(acceptAll(), 0) << "three are under way";
	for (UserConsortiumTask& old : tasks()) {
		if (old.status != "DOING") continue;
		old.status = UserConsortiumTask::FINISHED_STATUS;
		game.change([&](Player& player) { player.update(old); });
		EXPECT_TRUE(done("receiveConsortiumTaskReward", {{"id", std::to_string(old.id)}}));
	}
	EXPECT_EQ(acceptAll(), 3);
}

TEST_F(HostBusiness, TasksUnderWayStayOvernightUnlessThereAreNoneSuchAnyMore) {
	const auto offered = tasks();
	game.change([&](Player& player) {
		for (UserConsortiumTask task : {offered[0], offered[1]}) {
			task.status = "DOING";
			if (task.id == offered[1].id) task.consortiumTaskId = 9999; // as if an older version had left it
			player.update(task);
		}
		Midnight::run(player);
	});
	std::set<std::int64_t> now;
	for (const UserConsortiumTask& task : tasks()) now.insert(task.id);
	EXPECT_EQ(now.size(), 6u);
	EXPECT_TRUE(now.contains(offered[0].id));
	EXPECT_FALSE(now.contains(offered[1].id));
}

TEST_F(HostBusiness, OneSponsorPaysADayAndSellsForCredit) {
	EXPECT_FALSE(done("receiveConsortiumReward", {{"consortiumId", "2"}})); // no sponsor yet
	EXPECT_TRUE(done("receiveConsortiumReward", {{"consortiumId", "1"}}));
	EXPECT_FALSE(done("receiveConsortiumReward", {{"consortiumId", "1"}}));
	EXPECT_EQ(user().gameCoin, 101'000);
	EXPECT_EQ(user().gongxian, 5);

	EXPECT_FALSE(done("exchangeConsortiumReward", {{"consortiumId", "1"}}));
	game.change([](Player& player) { player.user.gongxian = 60; });
	EXPECT_TRUE(done("exchangeConsortiumReward", {{"consortiumId", "1"}}));
	EXPECT_EQ(user().gongxian, 0);
	game.change([](Player&) { EXPECT_EQ(DaoManager::userPropDao->getUserPropByPropId(951)->count, 1); });
}

} // namespace
