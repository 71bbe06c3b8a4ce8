#include "Game.h"

#include "game/data/rules/Training.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Rewards.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostTraining : public testing::Test {
protected:
	HostTraining() {
		game.makeTeam();
		change([this](Player& player) { id = newFootballer(player, STAR).id; });
	}
	void change(const std::function<void(Player&)>& work) { game.change(work); }
	// Changes the footballer behind the game's back.
	void make(const std::function<void(UserFootballer&)>& work) {
		change([&](Player& player) {
			UserFootballer changed = *DaoManager::userFootballerDao->getUserFootballerById(id);
			work(changed);
			player.update(changed);
		});
	}
	UserFootballer footballer() {
		UserFootballer found;
		change([&](Player&) {
			found = *DaoManager::userFootballerDao->getUserFootballerById(id);
			found.footballerCard = DaoManager::footballerCardDao->getById(found.footballerCardId);
		});
		return found;
	}
	bool train(const char* ability) {
		return game
			.ask("/train/footballerTrain.html",
				{{"userFootballerId", std::to_string(id)}, {"abilityType", ability}})["success"]
			.flag();
	}
	bool reset(int strength, int defense) {
		return game
			.ask("/train/trainReset.html",
				{{"userFootballerId", std::to_string(id)}, {"liliang", std::to_string(strength)}, {"tili", "0"},
					{"minjie", "0"}, {"jiqiao", "0"}, {"fangshou", std::to_string(defense)}, {"pujiu", "0"}})["success"]
			.flag();
	}
	bool awaken() {
		return game.ask("/train/awakeFootballer.html", {{"userFootballerId", std::to_string(id)}})["success"].flag();
	}
	// What the screen shows of each ability.
	auto trained(const UserFootballer& one, const char* ability) {
		return trainedPart(*abilityOf(ability), one, *one.footballerCard, {}, 8);
	}

	static constexpr std::int64_t STAR = 11047;
	Game game;
	std::int64_t id = 0;
};

TEST_F(HostTraining, TheDaysTrainingsRaiseWhatTheyAreFor) {
	for (int i = 0; i < 3; ++i) EXPECT_TRUE(train("STRENGTH"));
	EXPECT_FALSE(train("STRENGTH")) << "three a day are free";
	const UserFootballer strong = footballer();
	EXPECT_GE(strong.currentTrainPoint, 12);
	EXPECT_EQ(trained(strong, "STRENGTH"), strong.currentTrainPoint);

	change([](Player& player) { player.user.cashCoin = 1000; });
	EXPECT_TRUE(game.ask("/trade/buyTrainChance.html", {{"count", "1"}})["success"].flag());
	EXPECT_FALSE(train("CHARM"));
	make([&](UserFootballer& one) { one.currentTrainPoint = strong.footballerCard->trainPoint - 1; });
	EXPECT_TRUE(train("DEFENSE"));
	EXPECT_EQ(trained(footballer(), "DEFENSE"), 1) << "no more than there is room for";
	EXPECT_FALSE(train("DEFENSE"));
}

TEST_F(HostTraining, PointsAreHandedOutAnewWithoutLossOrGain) {
	EXPECT_FALSE(reset(0, 0)) << "nothing to hand out";
	train("STRENGTH");
	change([](Player& player) { player.user.cashCoin = 60; });
	const int points = footballer().currentTrainPoint;
	EXPECT_FALSE(reset(points, 1));
	EXPECT_FALSE(reset(points - 1, 0));
	EXPECT_FALSE(reset(points + 1, -1));
	EXPECT_TRUE(reset(1, points - 1));
	EXPECT_EQ(trained(footballer(), "STRENGTH"), 1);
	EXPECT_EQ(trained(footballer(), "DEFENSE"), points - 1);
	EXPECT_FALSE(reset(points, 0)) << "no cash left";
	EXPECT_EQ(trained(footballer(), "STRENGTH"), 1);
}

TEST_F(HostTraining, AnAwakeningGivesWhatItShowedAndTakesWhatItCosts) {
	EXPECT_FALSE(awaken()) << "below his limit";
	make([](UserFootballer& one) { one.level = one.maxLevel; });
	std::int64_t locked = 0, skilled = 0;
	change([&](Player& player) {
		player.user.gameCoin = 1'000'000;
		addProp(player, 921, 500);
		UserFootballer copy = newFootballer(player, STAR);
		copy.lockStatus = true;
		player.update(copy);
		locked = copy.id;
	});
	EXPECT_FALSE(awaken()) << "no spare copy";
	change([&](Player& player) {
		UserFootballer copy = newFootballer(player, STAR);
		++copy.skillOneLevel;
		player.update(copy);
		skilled = copy.id;
		for (int i = 0; i < 8; ++i) newFootballer(player, STAR);
	});
	const UserFootballer before = footballer();
	EXPECT_TRUE(awaken());
	const UserFootballer after = footballer();
	EXPECT_EQ(after.currentAgility, before.currentAgility + before.getEvolveAgility(8));
	EXPECT_EQ(after.maxLevel, before.nextMaxLevel());
	EXPECT_EQ(after.evolveTimes, 1);
	EXPECT_GT(after.additionalTrainPoint, 0);
	for (const Ability& ability : ABILITIES)
		EXPECT_EQ(trained(after, ability.type), trained(before, ability.type)) << "he wasn't trained";
	change([&](Player& player) {
		EXPECT_LT(player.user.gameCoin, 1'000'000);
		EXPECT_TRUE(DaoManager::userFootballerDao->getUserFootballerById(locked));
		EXPECT_TRUE(DaoManager::userFootballerDao->getUserFootballerById(skilled)) << "there are simpler ones";
		EXPECT_EQ(DaoManager::userFootballerDao->countByFootballerId(STAR), 10) << "one of eleven";
	});
	EXPECT_FALSE(awaken()) << "there is a new limit to reach";
}

} // namespace
