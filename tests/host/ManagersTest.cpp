#include "host/Managers.h"
#include "Game.h"
#include "engine/core/Clock.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballer.h"
#include "host/Squad.h"
#include "host/Team.h"

#include <gtest/gtest.h>

#include <set>

using engine::Clock;

namespace {

std::string textOf(const Team& team) {
	std::string text;
	for (const UserFootballer& footballer : team.footballers) text += engine::toJson(footballer);
	for (const PvpYuanfenView& stone : team.stones) text += engine::toJson(stone);
	return text;
}

struct HostManagers : testing::Test {
	Game game;

	HostManagers() {
		Clock::stop({2030, 3, 4, 9});
		game.makeTeam();
	}
	~HostManagers() override { Clock::follow(); }
};

TEST_F(HostManagers, EachHasATeamOfHisStrengthThatIsTheSameAllDay) {
	game.change([](Player&) {
		const Managers managers;
		for (const int number : {0, 1, 150, 300, 450, 599}) {
			SCOPED_TRACE(number);
			const PvpUser manager = managers.all()[std::size_t(number)];
			const Team team = teamOf(manager);
			ASSERT_EQ(team.footballers.size(), 11u);
			EXPECT_NEAR(strengthOf(team.footballers), manager.fightCapacity, 15);
			std::set<std::int64_t> cards;
			std::size_t place = 0;
			const std::string formation = DaoManager::formationDao->getFormationById(manager.formationId).value().name;
			for (const auto& [position, players] : linesOf(formation))
				for (int i = 0; i < players; ++i) {
					const auto card =
						DaoManager::footballerCardDao->getById(team.footballers[place++].footballerCardId);
					EXPECT_EQ(card->position, position);
					EXPECT_TRUE(cards.insert(card->id).second) << "nobody plays twice";
				}

			Clock::setLocalTime({2030, 3, 4, 23});
			EXPECT_EQ(textOf(teamOf(*Managers().find(manager.userId))), textOf(team));
			Clock::setLocalTime({2030, 3, 5});
			const PvpUser tomorrow = *Managers().find(manager.userId);
			EXPECT_NE(tomorrow.fightCapacity, manager.fightCapacity);
			EXPECT_EQ(tomorrow.teamName, manager.teamName);
			EXPECT_EQ(teamOf(tomorrow).footballers[5].footballerCardId, team.footballers[5].footballerCardId);
			Clock::setLocalTime({2030, 3, 4, 9});
		}
	});
}

TEST_F(HostManagers, TheirTeamsCanBeLookedAtLikeOnesOwn) {
	const auto look = [&](std::int64_t id) {
		return game.ask("/ranking/listPvpUserActivateFootballersWithRank.html", {{"pvpUserId", std::to_string(id)}});
	};
	const engine::JsonValue best = look(900'600)["data"], own = look(game.host->accounts.lastPlayer())["data"];
	EXPECT_EQ(best["rankIndex"].integer(), 1);
	EXPECT_EQ(best["userFootballers"].items().size(), 11u);
	EXPECT_EQ(own["pvpUserWithRank"]["teamName"].text(), "River Rovers");
	EXPECT_EQ(own["userFootballers"].items().size(), 11u);
	EXPECT_FALSE(look(900'601)["success"].flag());
}

TEST_F(HostManagers, TheyFillTheWholeLadder) {
	game.change([](Player& player) {
		const Managers managers;
		const auto& all = managers.all();
		EXPECT_NEAR(all.front().fightCapacity, 10'000, 500);
		EXPECT_NEAR(all.back().fightCapacity, 130'000, 6500);
		EXPECT_EQ(all.front().grade, 1);
		EXPECT_EQ(all.back().grade, 50);
		EXPECT_GT(all.back().maxEndlessIndex, all.front().maxEndlessIndex);
		std::set<std::string> names;
		for (const PvpUser& manager : all) EXPECT_TRUE(names.insert(manager.teamName).second) << manager.teamName;
		EXPECT_EQ(managers.find(player.id), nullptr);

		for (const PvpUser& manager : managers.nearStrength(player.user.totalFightCapacity, 5))
			EXPECT_NEAR(manager.fightCapacity, player.user.totalFightCapacity, 300);
		EXPECT_EQ(managers.nearPlace(1, 3).back().userId, all.back().userId);
		EXPECT_EQ(managers.ofGrades(7, 8).size(), 24u);
	});
}

} // namespace
