#include "Game.h"

#include "game/data/database/DaoManager.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

constexpr std::int64_t orange = 10072, purple = 11053;

class HostFootballer : public testing::Test {
protected:
	HostFootballer() {
		game.makeTeam();
		game.change([this](Player& player) {
			star = newFootballer(player, orange).id;
			UserFootballer grown = newFootballer(player, purple);
			grown.totalExp = 1200;
			player.update(grown);
			veteran = grown.id;
			starter = DaoManager::userFootballerDao->queryTeamFootballers().front().id;
			for (const auto& one : DaoManager::userFootballerDao->listCanSell())
				if (one.qualityType == "WHITE") rookie = one.ufbId;
		});
	}

	JsonValue letGo(const std::string& path, const std::vector<std::int64_t>& ids) {
		std::multimap<std::string, std::string> form;
		for (std::size_t i = 0; i < ids.size(); ++i)
			form.emplace("userFootballerIds[" + std::to_string(i) + "]", std::to_string(ids[i]));
		return game.ask(path, form);
	}

	Game game;
	std::int64_t star = 0, veteran = 0, rookie = 0, starter = 0;
};

TEST_F(HostFootballer, WhoIsSoldBringsThePriceOfHisCard) {
	const JsonValue change = letGo("/footballer/sell.html", {rookie, star})["data"];
	EXPECT_EQ(change["user"]["gameCoin"].integer(), 5000 + 100 + 30000);
	EXPECT_EQ(change["delete"]["userFootballer"].items().size(), 2u);
}

TEST_F(HostFootballer, WhoIsTradedLeavesSoulsAndAllHisExperience) {
	const JsonValue before = letGo("/activity/tradeFootballer.html", {star})["data"]["user"];
	const JsonValue after = letGo("/activity/tradeFootballer.html", {veteran})["data"]["user"];
	EXPECT_GT(after["soul"].integer(), before["soul"].integer());
	EXPECT_EQ(after["spirit"].integer(), before["spirit"].integer() + 1200);
}

TEST_F(HostFootballer, NobodyGoesWhoIsNeededOrIsNamedTwice) {
	game.ask("/train/lockFootballer.html", {{"userFootballerId", std::to_string(veteran)}, {"lockStatus", "True"}});
	const std::vector<std::int64_t> refused[] = {{}, {starter}, {veteran}, {star, star}, {star, starter}, {7}};
	for (const char* path : {"/footballer/sell.html", "/activity/tradeFootballer.html"})
		for (const auto& ids : refused) EXPECT_FALSE(letGo(path, ids)["success"].flag());
	EXPECT_FALSE(letGo("/activity/tradeFootballer.html", {rookie})["success"].flag());
	EXPECT_TRUE(letGo("/footballer/sell.html", {star})["success"].flag());
}

} // namespace
