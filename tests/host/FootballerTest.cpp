#include "Game.h"

#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Rewards.h"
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

TEST_F(HostFootballer, WhoeverLeavesTheClubLeavesWhatHeWears) {
	constexpr std::int64_t red = 11041, white = 11002, shirt = 101;
	game.change([](Player& player) {
		player.user.gameCoin = player.user.cashCoin = 1'000'000;
		addProp(player, 921, 100); // for awakenings
	});
	const auto hire = [&](std::int64_t card) {
		std::int64_t id = 0;
		game.change([&](Player& player) { id = newFootballer(player, card).id; });
		return id;
	};
	const auto feed = [&](std::int64_t id) {
		return game.ask("/train/updateFootballer.html",
			{{"updateUserFootballerId", std::to_string(starter)}, {"eatenCardIds", std::to_string(id)}});
	};
	const auto awakenWith = [&](std::int64_t) {
		std::int64_t id = 0;
		game.change([&](Player& player) {
			UserFootballer grown = newFootballer(player, red);
			grown.level = grown.maxLevel;
			player.update(grown);
			id = grown.id;
		});
		return game.ask("/train/awakeFootballer.html", {{"userFootballerId", std::to_string(id)}});
	};
	const auto experiment = [&](std::int64_t id) {
		return game.ask("/activity/experiment.html",
			{{"experimentId", "1"}, {"position", "GK"}, {"footballerIds[0]", std::to_string(id)},
				{"footballerIds[1]", std::to_string(hire(red))}});
	};
	const struct {
		const char* name;
		std::int64_t card;
		std::function<JsonValue(std::int64_t)> leave;
	} roads[] = {
		{"sold", white, [&](std::int64_t id) { return letGo("/footballer/sell.html", {id}); }},
		{"traded", red, [&](std::int64_t id) { return letGo("/activity/tradeFootballer.html", {id}); }},
		{"fed", white, feed}, {"used for an awakening", red, awakenWith},
		{"used in the laboratory", red, experiment}, // which may spare him
	};
	for (const auto& [name, card, leave] : roads) {
		SCOPED_TRACE(name);
		const std::int64_t leaver = hire(card);
		std::int64_t piece = 0;
		game.change([&](Player& player) {
			RewardDetail reward;
			reward.type = RewardType::EQUIP;
			reward.linkId = shirt;
			reward.amount = 1;
			piece = grant(player, {reward}).userEquipments.front().id;
		});
		ASSERT_TRUE(game.ask("/equip/dressEquipment.html",
							{{"footballerId", std::to_string(leaver)}, {"uniformId", std::to_string(piece)},
								{"shoeId", "0"}, {"accessoryId", "0"}})["success"]
						.flag());
		bool isGone = false;
		for (int attempt = 0; attempt < 50 && !isGone; ++attempt) {
			leave(leaver);
			game.change([&](Player&) { isGone = !DaoManager::userFootballerDao->getUserFootballerById(leaver); });
		}
		EXPECT_TRUE(isGone);
		game.change([&](Player&) {
			const auto left = DaoManager::userEquipmentDao->getById(piece);
			ASSERT_TRUE(left);
			EXPECT_EQ(left->footballerId, 0);
			EXPECT_EQ(left->status, "NORMAL");
		});
	}
}

} // namespace
