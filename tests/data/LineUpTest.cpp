#include "TestDatabase.h"

#include "game/data/player/User.h"
#include "game/data/player/VipConfigDao.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"

#include <gtest/gtest.h>

namespace {

TEST(LineUp, AVipLevelOpensAllFormationsFromTheLevelOfTheSecond) {
	TestDatabase game;
	for (const int id : {3, 1, 2}) {
		Formation formation;
		formation.id = id;
		formation.unlockLevel = id * 5;
		DaoManager::formationDao->insert(formation);
	}
	VipConfig vip;
	DaoManager::vipConfigDao->insert(vip);
	vip.level = 3;
	vip.openAllFormation = true;
	DaoManager::vipConfigDao->insert(vip);
	const struct {
		int vipLevel, level;
		bool open;
	} cases[] = {{3, 9, false}, {3, 10, true}, {0, 60, false}};
	for (const auto& [vipLevel, level, open] : cases) {
		User user;
		user.vipLevel = vipLevel;
		user.level = level;
		EXPECT_EQ(areAllFormationsOpen(user), open) << vipLevel << " " << level;
	}
}

// Cards are numbered by position: 1 to 3 goalkeepers, 10… defenders, 20… midfielders, 30… forwards.
struct LineUpTest : testing::Test {
	TestDatabase game;

	LineUpTest() {
		const struct {
			const char* position;
			int first, count;
		} cards[] = {{"GK", 1, 2}, {"DF", 10, 5}, {"MF", 20, 4}, {"FW", 30, 3}};
		for (const auto& [position, first, count] : cards)
			for (int id = first; id < first + count; ++id) {
				FootballerCard card;
				card.id = id;
				card.position = position;
				card.qualityType = id % 10 == 2 ? "ORANGE" : "GREEN";
				DaoManager::footballerCardDao->insert(card);
				own(id, id, 100 - id % 10);
			}
	}
	static void own(std::int64_t id, std::int64_t card, std::int64_t strength, const char* status = "NORMAL") {
		UserFootballer footballer;
		footballer.id = id;
		footballer.footballerCardId = card;
		footballer.fightCapacity = strength;
		footballer.status = status;
		DaoManager::userFootballerDao->insert(footballer);
	}
	static std::vector<std::int64_t> ids(const std::string& formation) {
		std::vector<std::int64_t> ids;
		for (const UserFootballer& one : bestLineUp(formation)) ids.push_back(one.id);
		return ids;
	}
};

TEST_F(LineUpTest, TheBestOfEachLineStartByQualityThenStrength) {
	EXPECT_EQ(ids("4-3-3"), (std::vector<std::int64_t>{2, 12, 10, 11, 13, 22, 20, 21, 32, 30, 31}));
	EXPECT_EQ(ids("unheard of"), ids("4-4-2"));
}

TEST_F(LineUpTest, TheListOfFootballersBeginsWithTheBest) {
	std::vector<std::int64_t> shown;
	for (const UserFootballer4List& one : DaoManager::userFootballerDao->query4List()) shown.push_back(one.id);
	EXPECT_EQ(shown, (std::vector<std::int64_t>{32, 22, 12, 2, 30, 31, 20, 21, 23, 10, 11, 13, 14, 1}));
}

TEST_F(LineUpTest, ACardStartsOnceAndAShortLineStopsTheChange) {
	own(50, 10, 500); // a stronger copy stands for both
	EXPECT_EQ(ids("5-3-2")[2], 50);
	DaoManager::userFootballerDao->remove(14);
	EXPECT_TRUE(ids("5-3-2").empty()) << "five defenders, but of four cards";
	own(51, 11, 900, "SOLD"); // a copy of any status takes part in the comparison
	EXPECT_TRUE(ids("4-4-2").empty());
}

} // namespace
