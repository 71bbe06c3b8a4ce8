#include "Game.h"

#include "game/data/bond/YuanfenConfigDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/BondMerge.h"
#include "host/Rewards.h"

#include <gtest/gtest.h>

using engine::JsonValue;

namespace {

class HostBonds : public testing::Test {
protected:
	HostBonds() {
		game.makeTeam();
		game.change([](Player& player) { player.user.gameCoin = 100'000'000; });
	}
	std::int64_t own(std::int64_t kind) {
		std::int64_t id = 0;
		game.change([&](Player& player) {
			RewardDetail stone;
			stone.type = RewardType::YUANFEN_STONE;
			stone.linkId = kind;
			stone.amount = 1;
			id = grant(player, {stone}).userYuanfenStones.front().id;
		});
		return id;
	}
	JsonValue place(const std::vector<std::pair<std::int64_t, int>>& stones) {
		std::multimap<std::string, std::string> form;
		for (std::size_t i = 0; i < stones.size(); ++i) {
			const std::string detail = "details[" + std::to_string(i) + "].";
			form.emplace(detail + "userYuanfenStoneId", std::to_string(stones[i].first));
			form.emplace(detail + "activeIndex", std::to_string(stones[i].second));
		}
		return game.ask("/yuanfen/changeYuanfen.html", form);
	}
	JsonValue with(const char* path, const std::vector<std::int64_t>& ids) {
		std::multimap<std::string, std::string> form;
		for (std::size_t i = 0; i < ids.size(); ++i)
			form.emplace("ids[" + std::to_string(i) + "]", std::to_string(ids[i]));
		return game.ask(path, form);
	}
	std::int64_t coins() { return game.ask("/player/userInfo.html")["data"]["user"]["gameCoin"].integer(); }
	std::size_t stones() { return game.ask("/player/userInfo.html")["data"]["userYuanfenStones"].items().size(); }

	Game game;
};

TEST_F(HostBonds, ThePlacedStonesAreThoseThatTheGameNames) {
	const std::int64_t cats = own(1003), clock = own(2010), otherClock = own(2010);
	EXPECT_TRUE(place({{cats, 1}, {clock, 4}})["success"].flag());
	const JsonValue moved = place({{otherClock, 1}})["data"]["update"]["userYuanfenStones"];
	std::map<std::int64_t, std::int64_t> slots;
	for (const JsonValue& stone : moved.items()) slots[stone["id"].integer()] = stone["activeIndex"].integer();
	EXPECT_EQ(slots, (std::map<std::int64_t, std::int64_t>{{cats, 0}, {clock, 0}, {otherClock, 1}}));

	EXPECT_FALSE(place({{clock, 1}, {otherClock, 2}})["success"].flag()) << "of one kind";
	EXPECT_FALSE(place({{clock, 1}, {cats, 1}})["success"].flag()) << "in one slot";
	EXPECT_FALSE(place({{clock, 5}})["success"].flag()) << "there is no such slot";
	EXPECT_FALSE(place({{999, 1}})["success"].flag()) << "not owned";
	EXPECT_TRUE(place({})["success"].flag());
}

TEST_F(HostBonds, WhoHaveToStartTogetherCan) {
	game.change([](Player&) {
		const auto keepers = engine::Database::current().texts(
			"select s.name from YuanfenStone s, YuanfenFootballer f, FootballerCard c where s.condition=1 and "
			"f.yuanfenStoneId=s.id and c.id=f.yuanfenFootballerId and c.position='GK' group by s.id having count(*) > 1");
		EXPECT_TRUE(keepers.empty()) << keepers[0][0] << " needs two goalkeepers on the pitch";
	});
}

TEST_F(HostBonds, MergingTakesItsPriceAndGivesWhatItsChancesSay) {
	constexpr int merges = 400;
	BondMerge shown;
	game.change([&](Player&) {
		const auto red = DaoManager::yuanfenConfigDao->getByQuality(3);
		shown = bondMerge({*red, *red});
	});
	const std::int64_t before = coins();
	int made = 0;
	for (int i = 0; i < merges; ++i) {
		const JsonValue answer = with("/yuanfen/synthetizeYuanfen.html", {own(3017), own(3018)})["data"];
		EXPECT_EQ(answer["changeResult"]["delete"]["userYuanfenStones"].items().size(), 2u);
		if (!answer["success"].flag()) continue;
		++made;
		EXPECT_EQ(answer["changeResult"]["add"]["userYuanfenStones"].items()[0]["id"].integer(),
			answer["userYuanfenStoneId"].integer());
	}
	EXPECT_EQ(coins(), before - merges * shown.needCoin);
	EXPECT_NEAR(double(made) / merges, (shown.orange + shown.purple + shown.red) / 100.0, 0.1);
}

TEST_F(HostBonds, OnlyStonesOfTheStockAreMergedOrSold) {
	const std::int64_t placed = own(1003), spare = own(3017);
	place({{placed, 1}});
	for (const char* path : {"/yuanfen/synthetizeYuanfen.html", "/yuanfen/sellYuanfen.html"})
		for (const auto& ids :
			std::vector<std::vector<std::int64_t>>{{}, {spare, placed}, {spare, spare}, {spare, 999}})
			EXPECT_FALSE(with(path, ids)["success"].flag()) << path << ids.size();
	EXPECT_FALSE(with("/yuanfen/synthetizeYuanfen.html", {spare})["success"].flag());
	EXPECT_EQ(stones(), 2u);

	const std::int64_t before = coins();
	EXPECT_TRUE(with("/yuanfen/sellYuanfen.html", {spare})["success"].flag());
	EXPECT_EQ(coins(), before + 2000);
	EXPECT_EQ(stones(), 1u);
}

} // namespace
