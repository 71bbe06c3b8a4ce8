#include "Campaign.h"
#include "engine/core/Clock.h"
#include "game/data/campaign/UserLegendTollgateDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/shop/Prop.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Rewards.h"
#include "host/Squad.h"
#include "host/progress/Tally.h"

#include <gtest/gtest.h>

#include <set>

using engine::Clock;
using engine::JsonValue;

namespace {

std::set<Deed> told;
const Tally listener([](Player&, const Step& step) {
	if (!step.isMark) told.insert(Deed(step.type));
});

// A team that can do everything, and does each thing once.
struct Busy : Campaign {
	static constexpr std::int64_t STAR = 11047, pennant = 901, awakener = 921;
	std::int64_t star = 0, shirt = 0, stones[2] = {};

	Busy() {
		Clock::stop({2030, 3, 4, 9});
		change([this](Player& player) {
			User& user = player.user;
			user.level = 40;
			user.vipLevel = 12;
			user.packageSize = 300;
			user.gameCoin = user.cashCoin = 100'000'000;
			user.pvePower = user.pvpPower = 120;
			user.todayBuyTrainCount = 10;
			for (const std::int64_t prop : {pennant, awakener, Prop::SKILL_BOOK_ID}) addProp(player, prop, 500);
			star = newFootballer(player, STAR).id;
			shirt = own(player, RewardType::EQUIP, 101).userEquipments.front().id;
			for (std::int64_t& stone : stones)
				stone = own(player, RewardType::YUANFEN_STONE, 1003).userYuanfenStones.front().id;
			UserLegendTollgate eliteKey;
			eliteKey.legendTollgateId = 50205;
			eliteKey.score = 3;
			player.add(eliteKey);
		});
		logIn();
	}
	~Busy() { Clock::follow(); }

	static RewardResult own(Player& player, const char* type, std::int64_t kind) {
		RewardDetail thing;
		thing.type = type;
		thing.linkId = kind;
		thing.amount = 1;
		return grant(player, {thing});
	}
	std::string hire(std::int64_t card) {
		std::int64_t id = 0;
		change([&](Player& player) { id = newFootballer(player, card).id; });
		return std::to_string(id);
	}
	std::string starter(const std::function<void(UserFootballer&)>& work) {
		change([&](Player& player) {
			UserFootballer changed = ownedFootballer(player, star);
			work(changed);
			player.update(changed);
		});
		return std::to_string(star);
	}

	JsonValue addFans(const char* kind) { return ask("/business/addFans.html", {{"spendId", kind}}); }
	JsonValue auction(const char* level) {
		return ask("/business/auction.html",
			{{"auctionLevel", level}, {"props[0].propId", std::to_string(pennant)}, {"props[0].count", "1"}});
	}
	JsonValue letGo(const char* path, std::int64_t card) { return ask(path, {{"userFootballerIds[0]", hire(card)}}); }
	JsonValue trade(std::int64_t card) { return letGo("/activity/tradeFootballer.html", card); }
	JsonValue train(const char* ability) {
		const std::string id = starter([](UserFootballer& one) { one.currentTrainPoint = 0; }); // adds at random
		return ask("/train/footballerTrain.html", {{"userFootballerId", id}, {"abilityType", ability}});
	}
	JsonValue awaken() {
		const std::string id = starter([](UserFootballer& one) { one.level = one.maxLevel; });
		for (int copies = 0; copies < 9; ++copies) hire(STAR);
		return ask("/train/awakeFootballer.html", {{"userFootballerId", id}});
	}
	JsonValue praise() {
		ask("/friend/requestFriend.html", {{"requestId", "900001"}});
		Clock::advance(3600);
		const JsonValue friends = ask("/friend/listFriends.html")["data"]["friends"];
		return ask("/friend/praise.html", {{"id", friends[0]["id"].toText()}});
	}
	// Wins a match by 2:0. `record` is the name of its record in the answer and in the report.
	JsonValue win(const JsonValue& started, const char* record, const char* mine, const char* path) {
		const JsonValue& data = started["data"];
		const std::string id = data[std::string(record) == "userEndlessRecordId" ? "id" : record].toText();
		return ask(path,
			{{record, id}, {mine, "2"}, {"opponentScore", "0"}, {"finishType", "NORMAL"},
				{"code", EncodeUtil::encode(id + "_2_0_NORMAL")}});
	}
};

TEST(HostDeeds, EachIsToldByItsOwnRoute) {
	Busy game;
	const std::pair<Deed, std::function<JsonValue()>> routes[] = {
		{Deed::FanMeeting, [&] { return game.addFans("1"); }},
		{Deed::FanParty, [&] { return game.addFans("2"); }},
		{Deed::FanFestival, [&] { return game.addFans("3"); }},
		{Deed::SmallAuction, [&] { return game.auction("1"); }},
		{Deed::MiddleAuction, [&] { return game.auction("2"); }},
		{Deed::GreatAuction, [&] { return game.auction("3"); }},
		{Deed::BlueFootballerTraded, [&] { return game.letGo("/footballer/sell.html", 11021); }},
		{Deed::RedFootballerTraded, [&] { return game.trade(11041); }},
		{Deed::PurpleFootballerTraded, [&] { return game.trade(11053); }},
		{Deed::OrangeFootballerTraded, [&] { return game.trade(10072); }},
		{Deed::AgilityTrained, [&] { return game.train("AGILITY"); }},
		{Deed::StrengthTrained, [&] { return game.train("STRENGTH"); }},
		{Deed::TechniqueTrained, [&] { return game.train("TECHNIQUE"); }},
		{Deed::DefenseTrained, [&] { return game.train("DEFENSE"); }},
		{Deed::SavingTrained, [&] { return game.train("FIGHTING"); }},
		{Deed::StaminaTrained, [&] { return game.train("PHYSICALPOWER"); }},
		{Deed::FootballerRecruited,
			[&] {
				return game.ask("/recruit/draw.html", {{"marketType", "PRIMARY"}, {"times", "1"}});
			}},
		{Deed::FootballerLevelGained,
			[&] {
				return game.ask("/train/updateFootballer.html",
					{{"updateUserFootballerId", std::to_string(game.star)}, {"eatenCardIds", game.hire(14003)}});
			}},
		{Deed::SkillImproved,
			[&] {
				std::int64_t skill = 0;
				game.change([&](Player&) { skill = DaoManager::footballerCardDao->getById(Busy::STAR)->skillOneId; });
				return game.ask("/skill/upgradeSkill.html",
					{{"userFootballerId", std::to_string(game.star)}, {"skills[0].skillId", std::to_string(skill)},
						{"skills[0].skillLevel", "2"}});
			}},
		{Deed::EquipmentImproved,
			[&] {
				return game.ask("/equip/upgradeEquipment.html",
					{{"equips[0].equipmentId", std::to_string(game.shirt)}, {"equips[0].equipmentLevel", "2"}});
			}},
		{Deed::FootballerAwakened, [&] { return game.awaken(); }},
		{Deed::StoneMerged,
			[&] {
				return game.ask("/yuanfen/synthetizeYuanfen.html",
					{{"ids[0]", std::to_string(game.stones[0])}, {"ids[1]", std::to_string(game.stones[1])}});
			}},
		{Deed::DaySignedIn, [&] { return game.ask("/sign/signIn.html"); }},
		{Deed::FriendPraised, [&] { return game.praise(); }},
		{Deed::CampaignMatchWon, [&] { return game.play(50101, 2, 0); }},
		{Deed::EliteMatchWon, [&] { return game.play(60001, 2, 0); }},
		{Deed::CoinMatchWon, [&] { return game.play(70001, 2, 0); }},
		{Deed::ExperienceMatchWon, [&] { return game.play(80001, 2, 0); }},
		{Deed::EndlessMatchWon,
			[&] {
				return game.win(game.ask("/endless/startEndless.html"), "userEndlessRecordId", "myScore",
					"/endless/finishEndless.html");
			}},
		{Deed::RankingMatchWon,
			[&] {
				return game.win(game.ask("/ranking/matching.html"), "userRankRecordId", "challengeScore",
					"/ranking/matchFinish.html");
			}},
		{Deed::ArenaMatchWon,
			[&] {
				const JsonValue home = game.ask("/arena/arenaHome.html", {{"maxAttackUserArenaRecordId", "0"}})["data"];
				const std::string rival = home["opponentUserWithArenas"][0]["userId"].toText();
				return game.win(game.ask("/arena/startArenaMatch.html", {{"opponentUserId", rival}}),
					"userArenaRecordId", "challengeScore", "/arena/arenaMatchFinish.html");
			}},
	};
	// Deeds that come along with some of them.
	const std::set<Deed> others{Deed::CashSpent, Deed::GoalScored, Deed::CoinOrExperienceMatchPlayed,
		Deed::AnyCampaignMatchWon, Deed::AnyEliteMatchWon, Deed::AnyTraining, Deed::AnyFanEvent};
	for (const auto& [deed, act] : routes) {
		SCOPED_TRACE("deed " + std::to_string(int(deed)));
		told.clear();
		const JsonValue answer = act();
		EXPECT_TRUE(answer["success"].flag()) << answer["message"].text();
		std::erase_if(told, [&](Deed one) { return others.contains(one); });
		EXPECT_EQ(told, std::set{deed});
	}
}

} // namespace
