#include "Game.h"

#include "game/data/rules/SkillUpgrade.h"
#include "game/data/shop/Prop.h"
#include "game/data/squad/FootballerCardDao.h"
#include "host/Rewards.h"
#include "host/Squad.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostSkill : public testing::Test {
protected:
	HostSkill() {
		game.makeTeam();
		game.change([this](Player& player) {
			player.user.level = 20;
			player.user.gameCoin = 1'000'000;
			addProp(player, Prop::SKILL_BOOK_ID, 100);
			footballer = newFootballer(player, 11053).id;
			card = *DaoManager::footballerCardDao->getById(11053);
		});
	}

	JsonValue improve(std::int64_t skill, std::int64_t level) {
		return game.ask("/skill/upgradeSkill.html",
			{{"userFootballerId", std::to_string(footballer)}, {"skills[0].skillId", std::to_string(skill)},
				{"skills[0].skillLevel", std::to_string(level)}});
	}

	Game game;
	std::int64_t footballer = 0;
	FootballerCard card;
};

TEST_F(HostSkill, EachLevelUpToTheTargetIsPaidOnce) {
	SkillUpgrade price;
	game.change([&](Player&) { price = *skillUpgrade(card.skillTwoId, 1, 3); });
	for (int time = 0; time < 2; ++time) {
		const JsonValue change = improve(card.skillTwoId, 3)["data"];
		EXPECT_EQ(change["update"]["userFootballer"].items()[0]["skillTwoLevel"].integer(), 3);
		EXPECT_EQ(change["update"]["userFootballer"].items()[0]["skillOneLevel"].integer(), 1);
		EXPECT_EQ(change["user"]["gameCoin"].integer(), 1'000'000 - price.coins);
	}
}

TEST_F(HostSkill, NothingIsImprovedBeyondWhatIsAllowedKnownAndPaid) {
	std::int64_t limit = 0;
	game.change([&](Player& player) { limit = skillLevelLimit(player.user.level); });
	EXPECT_FALSE(improve(card.skillOneId, limit + 1)["success"].flag());
	EXPECT_FALSE(improve(card.skillOneId, 4'000'000'000)["success"].flag());
	EXPECT_FALSE(improve(10003 == card.skillOneId ? 10004 : 10003, 2)["success"].flag());
	EXPECT_FALSE(improve(0, 2)["success"].flag());
	game.change([&](Player& player) { player.user.gameCoin = skillUpgrade(card.skillOneId, 1, 2)->coins - 1; });
	EXPECT_FALSE(improve(card.skillOneId, 2)["success"].flag());
}

} // namespace
