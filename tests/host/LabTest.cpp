#include "Game.h"

#include "game/data/rules/Experiment.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;
using Ids = std::vector<std::int64_t>;

namespace {

constexpr std::int64_t RED = 11041, PURPLE = 11051;

struct HostLab : testing::Test {
	Game game;
	HostLab() {
		game.makeTeam();
		game.change([](Player& player) { player.user.cashCoin = 10'000; });
	}
	Ids hire(std::int64_t card, int count) {
		Ids ids;
		game.change([&](Player& player) {
			while (count-- > 0) ids.push_back(newFootballer(player, card).id);
		});
		return ids;
	}
	JsonValue experiment(int kind, const std::string& position, const Ids& ids) {
		std::multimap<std::string, std::string> form{{"experimentId", std::to_string(kind)}, {"position", position}};
		for (std::size_t i = 0; i < ids.size(); ++i)
			form.emplace("footballerIds[" + std::to_string(i) + "]", std::to_string(ids[i]));
		return game.ask("/activity/experiment.html", form);
	}
	std::int64_t left(const Ids& ids) {
		std::int64_t count = 0;
		game.change([&](Player&) {
			count = std::ranges::count_if(
				ids, [](auto id) { return DaoManager::userFootballerDao->getUserFootballerById(id).has_value(); });
		});
		return count;
	}
	std::int64_t cash() {
		std::int64_t cash = 0;
		game.change([&](Player& player) { cash = player.user.cashCoin; });
		return cash;
	}
};

TEST_F(HostLab, RefusesWhatIsNoExperimentAndTakesNothing) {
	const Ids red = hire(RED, 5), purple = hire(PURPLE, 1);
	const struct {
		int kind;
		const char* position;
		Ids ids;
	} refused[] = {
		{1, "FW", {}},
		{1, "FW", {red[0]}},
		{1, "FW", {red[0], red[0]}},
		{1, "FW", red},
		{1, "FW", {red[0], purple[0]}},
		{1, "FW", {red[0], 1}},
		{1, "NONE", {red[0], red[1]}},
		{2, "FW", {red[0], red[1]}}, // for VIPs
		{3, "FW", {red[0], red[1]}},
		{4, "FW", {red[0], red[1]}},
	};
	for (const auto& [kind, position, ids] : refused)
		EXPECT_FALSE(experiment(kind, position, ids)["success"].flag()) << kind << position << ids.size();
	EXPECT_EQ(cash(), 10'000);
	game.change([](Player& player) { player.user.cashCoin = 19; });
	EXPECT_FALSE(experiment(1, "FW", {red[0], red[1]})["success"].flag());
	EXPECT_EQ(left(red), 5);
}

TEST_F(HostLab, ASuccessTakesAllAndAFailureSome) {
	int successes = 0, failures = 0;
	for (int i = 0; i < 40; ++i) {
		const Ids used = hire(RED, 3);
		const std::int64_t before = cash();
		const JsonValue answer = experiment(1, "GK", used);
		ASSERT_TRUE(answer["success"].flag());
		EXPECT_EQ(before - cash(), 20);
		const std::int64_t card = answer["data"]["add"]["userFootballer"][0]["footballerCardId"].integer();
		if (card == 0) {
			++failures;
			EXPECT_LT(left(used), 3);
		} else {
			++successes;
			EXPECT_EQ(card / 1000, 10) << "a goalkeeper";
			EXPECT_EQ(left(used), 0);
		}
	}
	EXPECT_GT(successes, 0);
	EXPECT_GT(failures, 0);
}

TEST(ExperimentOdds, NothingIsMoreThanSureOrBetterThanOrange) {
	ExperimentPrice price;
	price.redCurrentPerRate = 30;
	price.redUpPerRate = 5;
	price.currentRateAddition = price.upRateAddition = 10;
	const ExperimentOdds two(price, 3, 2), four(price, 3, 4), orange(price, 5, 4);
	EXPECT_EQ(two.success, 70);
	EXPECT_EQ(two.better, 20);
	EXPECT_TRUE(two.isBetter(19) && !two.isBetter(20) && two.succeeds(69) && !two.succeeds(70));
	EXPECT_EQ(four.success, 100);
	EXPECT_EQ(orange.better, 0);
}

} // namespace
