#include "Game.h"

#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostTrain : public testing::Test {
protected:
	HostTrain() {
		game.makeTeam();
		game.change([this](Player&) {
			target = *DaoManager::userFootballerDao->getUserFootballerWithCardById(
				DaoManager::userFootballerDao->queryTeamFootballers().back().id);
			for (const auto& card : DaoManager::userFootballerDao->queryUserFootballersForEaten(target.ufbId))
				food.push_back(card.ufbId);
		});
	}

	JsonValue feed(const std::string& cards) {
		return game.ask("/train/updateFootballer.html",
			{{"updateUserFootballerId", std::to_string(target.ufbId)}, {"eatenCardIds", cards}});
	}

	Game game;
	UserFootballerWithCard target;  // a starter
	std::vector<std::int64_t> food; // the experience cards come first
};

TEST_F(HostTrain, AFedFootballerBecomesWhatTheGameHasShown) {
	constexpr std::int64_t drills = 2 * 200;
	FootballerGrowth shown;
	std::int64_t teamBefore = 0;
	game.change([&](Player& player) {
		shown = *growthBy(target, drills, levelCeiling(target, player.user.level));
		teamBefore = player.user.totalFightCapacity;
	});
	const JsonValue change = feed(std::to_string(food[0]) + "," + std::to_string(food[1]))["data"];
	const JsonValue grown = change["update"]["userFootballer"].items()[0];
	EXPECT_GT(grown["level"].integer(), 1);
	EXPECT_EQ(grown["level"].integer(), shown.reached.level);
	EXPECT_EQ(grown["levelExp"].integer(), shown.levelExp());
	EXPECT_EQ(grown["currentAgility"].integer(), target.currentAgility + std::int64_t(shown.gains.agility));
	EXPECT_EQ(grown["fightCapacity"].integer(), target.fightCapacity + shown.fightCapacity);
	game.change([&](Player& player) {
		UserFootballer footballer = ownedFootballer(player, target.ufbId);
		rate(footballer);
		EXPECT_EQ(footballer.fightCapacity, target.fightCapacity + shown.fightCapacity);
	});
	EXPECT_EQ(change["user"]["totalFightCapacity"].integer(), teamBefore + shown.fightCapacity);
	EXPECT_EQ(change["user"]["gameCoin"].integer(), 5000 - 2 * drills);
	EXPECT_EQ(change["delete"]["userFootballer"].items().size(), 2u);
}

TEST_F(HostTrain, ExperienceBeyondTheTeamsLimitIsNeitherCountedNorCharged) {
	std::string feast;
	game.change([&](Player& player) {
		player.user.gameCoin = 1'000'000;
		for (int i = 0; i < 10; ++i) feast += (i == 0 ? "" : ",") + std::to_string(newFootballer(player, 14003).id);
	});
	const JsonValue change = feed(feast)["data"];
	const JsonValue grown = change["update"]["userFootballer"].items()[0];
	EXPECT_EQ(grown["level"].integer(), 10);
	EXPECT_EQ(grown["levelExp"].integer(), 0);
	EXPECT_EQ(1'000'000 - change["user"]["gameCoin"].integer(), 2 * grown["totalExp"].integer());
	EXPECT_FALSE(feed(std::to_string(food[0]))["success"].flag());
}

TEST_F(HostTrain, FightingSpiritRaisesWholeLevelsAsFarAsItGoes) {
	const auto raise = [this](const std::string& levels) {
		return game.ask("/train/updateFootballerByDouzhi.html",
			{{"updateUserFootballerId", std::to_string(target.ufbId)}, {"increaseLevel", levels}});
	};
	FootballerGrowth shown;
	game.change([&](Player& player) {
		shown = *growthTo(target, 4);
		player.user.spirit = shown.exp;
	});
	for (const char* levels : {"0", "-1", "4", "10", "9223372036854775807"})
		EXPECT_FALSE(raise(levels)["success"].flag()) << levels;
	const JsonValue change = raise("3")["data"];
	const JsonValue grown = change["update"]["userFootballer"].items()[0];
	EXPECT_EQ(grown["level"].integer(), 4);
	EXPECT_EQ(grown["levelExp"].integer(), 0);
	EXPECT_EQ(grown["fightCapacity"].integer(), target.fightCapacity + shown.fightCapacity);
	EXPECT_EQ(change["user"]["spirit"].integer(), 0);
	EXPECT_EQ(change["user"]["gameCoin"].integer(), 5000 - 2 * shown.exp);
}

TEST_F(HostTrain, NobodyIsFedWhoIsNeeded) {
	std::int64_t starter = 0, star = 0;
	game.change([&](Player& player) {
		starter = DaoManager::userFootballerDao->queryTeamFootballers().front().id;
		star = newFootballer(player, 11053).id;
	});
	const std::string drill = std::to_string(food[0]), locked = std::to_string(food[1]);
	game.ask("/train/lockFootballer.html", {{"userFootballerId", locked}, {"lockStatus", "True"}});
	for (const std::string& cards : {locked, std::to_string(starter), std::to_string(star), drill + "," + drill,
			 std::to_string(target.ufbId), std::string("7"), std::string(), drill + "," + locked})
		EXPECT_FALSE(feed(cards)["success"].flag()) << cards;

	game.ask("/train/lockFootballer.html", {{"userFootballerId", locked}, {"lockStatus", "False"}});
	game.change([](Player& player) { player.user.gameCoin = 799; });
	EXPECT_FALSE(feed(drill + "," + locked)["success"].flag());
	game.change([](Player& player) { player.user.gameCoin = 800; });
	EXPECT_TRUE(feed(drill + "," + locked)["success"].flag());
}

} // namespace
