#include "Game.h"

#include "game/data/equipment/EquipmentLevelAttributeDao.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostEquip : public testing::Test {
protected:
	HostEquip() {
		game.makeTeam();
		game.change([this](Player& player) {
			player.user.gameCoin = 10'000;
			const auto team = DaoManager::userFootballerDao->queryTeamFootballers();
			keeper = team.front().id;
			forward = team.back().id;
		});
	}
	std::int64_t own(std::int64_t kind) {
		std::int64_t id = 0;
		game.change([&](Player& player) {
			RewardDetail piece;
			piece.type = RewardType::EQUIP;
			piece.linkId = kind;
			piece.amount = 1;
			id = grant(player, {piece}).userEquipments.front().id;
		});
		return id;
	}
	bool dress(std::int64_t footballer, std::int64_t uniform, std::int64_t shoe, std::int64_t accessory) {
		return game
			.ask("/equip/dressEquipment.html",
				{{"footballerId", std::to_string(footballer)}, {"uniformId", std::to_string(uniform)},
					{"shoeId", std::to_string(shoe)}, {"accessoryId", std::to_string(accessory)}})["success"]
			.flag();
	}
	JsonValue upgrade(std::int64_t piece, int level) {
		return game.ask("/equip/upgradeEquipment.html",
			{{"equips[0].equipmentId", std::to_string(piece)}, {"equips[0].equipmentLevel", std::to_string(level)}});
	}
	bool sell(const std::vector<std::int64_t>& ids) {
		std::multimap<std::string, std::string> form;
		for (std::size_t i = 0; i < ids.size(); ++i)
			form.emplace("userEquipmentIds[" + std::to_string(i) + "]", std::to_string(ids[i]));
		return game.ask("/equip/sell.html", form)["success"].flag();
	}
	template <class Read>
	auto read(Read read) {
		decltype(read(std::declval<Player&>())) value{};
		game.change([&](Player& player) { value = read(player); });
		return value;
	}
	UserFootballer footballer(std::int64_t id) {
		return read([id](Player&) { return *DaoManager::userFootballerDao->getUserFootballerById(id); });
	}
	std::int64_t coins() {
		return read([](Player& player) { return player.user.gameCoin; });
	}

	Game game;
	std::int64_t keeper = 0, forward = 0;
};

TEST_F(HostEquip, WhatIsWornHelpsItsWearerAndNobodyElse) {
	const std::int64_t shirt = own(101), other = own(102), boots = own(201);
	const UserFootballer bare = footballer(forward);
	ASSERT_TRUE(dress(forward, shirt, boots, 0));
	const UserFootballer dressed = footballer(forward);
	EXPECT_GT(dressed.fightCapacity, bare.fightCapacity);
	EXPECT_EQ(dressed.currentPhysicalPower, bare.currentPhysicalPower + dressed.equipPhysicalPower);
	ASSERT_TRUE(dress(forward, shirt, boots, 0));
	EXPECT_EQ(footballer(forward).fightCapacity, dressed.fightCapacity) << "told twice";

	ASSERT_TRUE(dress(forward, other, 0, 0));
	ASSERT_TRUE(dress(keeper, other, 0, 0));
	EXPECT_EQ(footballer(forward).fightCapacity, bare.fightCapacity);
	EXPECT_EQ(footballer(forward).equipUniformId, 0);
	EXPECT_EQ(footballer(keeper).equipUniformId, other);

	EXPECT_FALSE(dress(keeper, boots, 0, 0)) << "in the wrong place";
	EXPECT_FALSE(dress(keeper, 999, 0, 0)) << "not owned";
	EXPECT_FALSE(dress(999, shirt, 0, 0)) << "nobody";
}

TEST_F(HostEquip, ALevelIsPaidOnceHoweverOftenItIsNamed) {
	const std::int64_t shirt = own(101);
	ASSERT_TRUE(dress(forward, shirt, 0, 0));
	const std::int64_t before = footballer(forward).fightCapacity;
	for (int i = 0; i < 2; ++i) EXPECT_TRUE(upgrade(shirt, 3)["success"].flag());
	EXPECT_EQ(coins(), 10'000 - 10 - 20);
	EXPECT_GT(footballer(forward).fightCapacity, before);
	const auto [worn, attribute] = read([&](Player&) {
		return std::pair{DaoManager::userEquipmentDao->getById(shirt)->physicalPower,
			DaoManager::equipmentLevelAttributeDao->getByEquipIdAndLevel(101, 3)->physicalPower};
	});
	EXPECT_EQ(worn, attribute);

	EXPECT_FALSE(upgrade(shirt, 6)["success"].flag()) << "beyond its best";
	game.change([](Player& player) { player.user.gameCoin = 10; });
	EXPECT_FALSE(upgrade(shirt, 4)["success"].flag());
	EXPECT_EQ(coins(), 10);
}

TEST_F(HostEquip, OnlyFreePiecesAreSoldAndEachOnce) {
	const std::int64_t worn = own(101), spare = own(102);
	dress(forward, worn, 0, 0);
	for (const auto& ids : std::vector<std::vector<std::int64_t>>{{}, {spare, worn}, {spare, spare}, {999}})
		EXPECT_FALSE(sell(ids));
	EXPECT_EQ(coins(), 10'000);
	EXPECT_TRUE(sell({spare}));
	EXPECT_GT(coins(), 10'000);
	EXPECT_FALSE(sell({spare}));
}

} // namespace
