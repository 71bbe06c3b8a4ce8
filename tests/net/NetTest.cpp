#include "GameServer.h"

#include "engine/storage/Preferences.h"
#include "game/data/database/DaoManager.h"
#include "game/data/time/GameTime.h"
#include "game/net/responses/Auction.h"
#include "game/net/responses/PvpUser.h"

namespace {

TEST_F(GameServerTest, TheChosenGameServerHasTheGamesOperations) {
	Net& net = Net::Instance();
	GameServer server;
	server.id = 3;
	server.host = "three.example";
	server.httpPort = "9100";
	net.serverProtocol = "https";
	net.masterBaseHost = "master.example";
	net.masterPort = "9002";
	net.chooseServer(server);
	EXPECT_EQ(std::string(Net::URL_LOGIN), "https://three.example:9100/login.html");
	EXPECT_EQ(std::string(Net::URL_CHECK_VERSION), "https://master.example:9002/game/checkVersion.html");
	EXPECT_EQ(Net::URL_LIST_APP_NEWS_IMAGE.with(12), "https://three.example:9100/news//image/12.html");
	EXPECT_EQ(engine::Preferences::getInt("vhCurrentServer"), 3);
}

TEST_F(GameServerTest, ALoginForgetsTheOldOneAndUnlocksTheDatabase) {
	DaoManager::beginTransaction();
	Net::clearAllCookies();
	EXPECT_FALSE(isLocked());
	EXPECT_EQ(Net::getSessionId(Net::host()), "");
}

TEST(PvpUser, TellsHowManyMatchesItWon) {
	const std::tuple<int, int, const char*> cases[] = {
		{0, 0, "0%"}, {0, 3, "0.00%"}, {1, 2, "33.33%"}, {3, 1, "75.00%"}};
	for (const auto& [won, lost, text] : cases) {
		PvpUser user;
		user.winCount = won;
		user.lostCount = lost;
		EXPECT_EQ(user.getWinRate(), text);
	}
}

TEST(AuctionData, CanBeReceivedFromItsEndOn) {
	GameTime::instance().resetSyncTime(engine::DateTime(2026, 5, 1, 12));
	AuctionData auction;
	EXPECT_TRUE(auction.isCanReceive());
	auction.endTimeString = "2026-05-01 12:10:00";
	EXPECT_NEAR(auction.getLeftSeconds(), 600, 5);
	EXPECT_FALSE(auction.isCanReceive());
	auction.endTimeString = "2026-05-01 11:59:00";
	EXPECT_TRUE(auction.isCanReceive());
}

} // namespace
