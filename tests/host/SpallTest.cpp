#include "Game.h"

#include "game/data/squad/UserFootballerDao.h"
#include "game/data/squad/UserSpallDao.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

namespace {

constexpr std::int64_t STAR = 11047, OTHER = 11053;

class HostSpall : public testing::Test {
protected:
	HostSpall() { game.makeTeam(); }
	UserSpall fragments(std::int64_t card) {
		UserSpall found;
		game.change([&](Player&) {
			for (const UserSpall& spall : DaoManager::userSpallDao->listAll())
				if (spall.footballerId == card) found = spall;
		});
		return found;
	}
	void give(std::int64_t card, std::int32_t count) {
		game.change([&](Player& player) { addSpalls(player, card, count); });
	}
	User user() {
		User found;
		game.change([&](Player& player) { found = player.user; });
		return found;
	}
	Game game;
};

TEST_F(HostSpall, CommonFragmentsFillUpToTheLimit) {
	const auto make = [&] {
		return game.ask("/spall/synthetizeFootballer.html", {{"footballerId", std::to_string(STAR)}});
	};
	EXPECT_FALSE(make()["success"].flag());
	give(STAR, 1);
	const UserSpall kind = fragments(STAR);
	game.change([](Player& player) { player.user.popu = 1000; });
	give(STAR, kind.synthetizeCount - kind.popuLimitCount - 2);
	EXPECT_FALSE(make()["success"].flag()) << "one more than common ones may replace";
	give(STAR, 1);

	std::int32_t room = 0;
	game.change([&](Player& player) { std::swap(room, player.user.packageSize); });
	EXPECT_EQ(make()["code"].integer(), 5);
	game.change([&](Player& player) { player.user.packageSize = room; });
	EXPECT_EQ(user().popu, 1000);

	EXPECT_TRUE(make()["success"].flag());
	EXPECT_EQ(user().popu, 1000 - kind.popuLimitCount);
	EXPECT_EQ(fragments(STAR).count, 0);
	EXPECT_FALSE(make()["success"].flag());
}

TEST_F(HostSpall, AnExchangeTakesWhatIsThereAndKeepsTheRest) {
	give(STAR, 3);
	give(OTHER, 2);
	const auto exchange = [&](std::int64_t one, int count, std::int64_t two, int countTwo) {
		return game
			.ask("/spall/synthetizeOmnipotentSpall.html",
				{{"footballerIds[0]", std::to_string(one)}, {"counts[0]", std::to_string(count)},
					{"footballerIds[1]", std::to_string(two)}, {"counts[1]", std::to_string(countTwo)}})["success"]
			.flag();
	};
	EXPECT_FALSE(exchange(STAR, 4, OTHER, 1));
	EXPECT_FALSE(exchange(STAR, 3, OTHER, -1));
	EXPECT_FALSE(exchange(STAR, 1, STAR, 1)) << "named twice";
	EXPECT_EQ(fragments(STAR).count, 3);

	const std::int64_t value = 99 + fragments(STAR).fameExp * 2 + fragments(OTHER).fameExp;
	game.change([](Player& player) { player.user.synthetizeValue = 99; });
	EXPECT_TRUE(exchange(STAR, 2, OTHER, 1));
	EXPECT_EQ(fragments(STAR).count, 1);
	EXPECT_EQ(user().popu * 100 + user().synthetizeValue, value);
	EXPECT_LT(user().synthetizeValue, 100);
	EXPECT_GT(user().popu, 0);
}

TEST_F(HostSpall, FragmentsOfOldGamesGetTheirValue) {
	give(STAR, 1);
	const std::int32_t value = fragments(STAR).fameExp;
	game.change([&](Player& player) {
		UserSpall old = DaoManager::userSpallDao->listAll().front();
		old.fameExp = 0;
		player.update(old);
	});
	game.logIn();
	EXPECT_EQ(fragments(STAR).fameExp, value);
}

} // namespace
