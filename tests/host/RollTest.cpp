#include "Game.h"

#include "game/data/growth/RollLimitDao.h"
#include "game/data/growth/UserRollDao.h"
#include "game/data/rules/Abilities.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

constexpr std::int64_t STAR = 11047;

TEST(HostRoll, OnlyTheLatestResultCountsAndOnlyOnce) {
	Game game;
	game.makeTeam();
	std::int64_t id = 0;
	UserFootballer before;
	game.change([&](Player& player) {
		before = newFootballer(player, STAR);
		id = before.id;
		player.user.cashCoin = 1000;
		player.user.will = 12;
	});
	const auto roll = [&](const char* type) {
		return game.ask("/roll/roll.html", {{"userFootballerId", std::to_string(id)}, {"rollType", type}});
	};
	const auto confirm = [&](const JsonValue& rolled) {
		const std::string record = std::to_string(rolled["data"]["userRollRecord"]["id"].integer());
		return game.ask("/roll/confirmRoll.html", {{"userRollRecordId", record}})["success"].flag();
	};
	EXPECT_FALSE(roll("LUCKY")["success"].flag());
	const JsonValue first = roll("ADVANCE"), second = roll("ADVANCE");
	EXPECT_FALSE(confirm(first));
	EXPECT_TRUE(confirm(second));
	EXPECT_FALSE(confirm(second));
	EXPECT_FALSE(roll("ADVANCE")["success"].flag()) << "no will left";
	game.change([&](Player& player) {
		EXPECT_EQ(player.user.cashCoin, 980);
		const UserFootballer after = *DaoManager::userFootballerDao->getUserFootballerById(id);
		const auto change = second["data"]["userRollRecord"]["agility"].integer();
		EXPECT_EQ(after.currentAgility, before.currentAgility + change);
	});
}

TEST(HostRoll, ItStaysWithinTheLimitsOfTheCard) {
	Game game;
	game.makeTeam();
	std::int64_t id = 0;
	game.change([&](Player& player) {
		id = newFootballer(player, STAR).id;
		player.user.cashCoin = player.user.will = 100'000;
	});
	for (int i = 0; i < 40; ++i) {
		const auto rolled =
			game.ask("/roll/roll.html", {{"userFootballerId", std::to_string(id)}, {"rollType", "ADVANCE"}});
		game.ask("/roll/confirmRoll.html",
			{{"userRollRecordId", std::to_string(rolled["data"]["userRollRecord"]["id"].integer())}});
		game.change([&](Player&) {
			const UserRoll sum = *DaoManager::userRollDao->getByUserFootballerId(id);
			const RollLimit limit = *DaoManager::rollLimitDao->getByFootballerCardId(STAR);
			for (const Ability& ability : ABILITIES) {
				EXPECT_GE(sum.*ability.rolled, 0);
				EXPECT_LE(sum.*ability.rolled, limit.*ability.rollLimit);
			}
		});
	}
}

} // namespace
