#include "tools/balance/Roads.h"

#include "engine/core/Clock.h"
#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "engine/storage/Files.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/campaign/LegendTollgateDao.h"
#include "game/data/equipment/UserEquipmentDao.h"
#include "game/data/reward/RewardType.h"
#include "game/data/rules/BondSlots.h"
#include "game/data/rules/SkillUpgrade.h"
#include "game/data/shop/Prop.h"
#include "game/data/shop/UserPropDao.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/match/pitch/Qiuchang.h"
#include "game/net/ListField.h"
#include "host/Rewards.h"
#include "host/Squad.h"
#include "tools/balance/Client.h"
#include "tools/balance/Coaching.h"
#include "tools/balance/Matches.h"

#include <algorithm>
#include <array>
#include <cstdio>
#include <set>
#include <string>
#include <utility>
#include <vector>

using engine::toText;

namespace {

// How far regular players have come in the middle of a chapter, according to `balance month 60`.
struct Stage {
	int chapter;
	std::int32_t teamLevel;
	std::int64_t rating;
	std::array<const char*, 2> qualities; // of every other footballer
	std::int64_t stones;                  // quality of the bond stones; 0 for none
};
constexpr Stage stages[] = {
	{1, 7, 14'500, {"WHITE", "GREEN"}, 0},
	{2, 14, 19'000, {"GREEN", "BLUE"}, 3},
	{3, 20, 23'500, {"BLUE", "RED"}, 3},
	{4, 29, 35'500, {"RED", "PURPLE"}, 3},
	{5, 37, 47'000, {"PURPLE", "RED"}, 3},
	{6, 44, 55'500, {"PURPLE", "ORANGE"}, 2},
	{7, 49, 64'500, {"ORANGE", "PURPLE"}, 2},
};

std::vector<UserFootballer> team() {
	return DaoManager::userFootballerDao->queryTeamFootballers();
}

void give(Player& player, const char* type, std::int64_t linkId) {
	RewardDetail item;
	item.type = type;
	item.linkId = linkId;
	item.amount = 1;
	grant(player, std::vector{item});
}

// The roads. The whole team takes each of them.

void raise(Client& client) {
	for (const UserFootballer& him : team())
		client.ask("/train/updateFootballerByDouzhi.html",
			{{"updateUserFootballerId", toText(him.id)}, {"increaseLevel", "5"}});
}

void improveEquipment(Client& client) {
	dress(client);
	for (const UserEquipment& piece : DaoManager::userEquipmentDao->rows())
		client.ask("/equip/upgradeEquipment.html",
			{{"equips[0].equipmentId", toText(piece.id)}, {"equips[0].equipmentLevel", toText(piece.maxLevel)}});
}

void train(Client& client) {
	for (const UserFootballer& him : team())
		trainFully(client, him.id, DaoManager::footballerCardDao->getById(him.footballerCardId)->position);
}

void study(Client& client) {
	const std::int64_t limit = skillLevelLimit(client.user.level);
	for (const UserFootballer& him : team()) {
		const auto card = DaoManager::footballerCardDao->getById(him.footballerCardId);
		for (const std::int64_t skill : {card->skillOneId, card->skillTwoId})
			for (std::int64_t level = 2; level <= limit; ++level)
				client.ask("/skill/upgradeSkill.html",
					{{"userFootballerId", toText(him.id)}, {"skills[0].skillId", toText(skill)},
						{"skills[0].skillLevel", toText(level)}});
	}
}

void refineTenTimes(Client& client) {
	for (const UserFootballer& him : team())
		for (int i = 0; i < 10; ++i) refine(client, him.id);
}

// As if they had come to the end of their levels.
void awaken(Client& client) {
	client.change([](Player& player) {
		for (UserFootballer him : team()) {
			him.maxLevel = him.level;
			player.update(him);
			newFootballer(player, him.footballerCardId); // the copy that this costs
		}
	});
	for (const UserFootballer& him : team())
		client.ask("/train/awakeFootballer.html", {{"userFootballerId", toText(him.id)}});
}

void bind(Client& client) {
	Client::Fields form;
	std::size_t slot = 0;
	for (const UserYuanfenStone& stone : DaoManager::userYuanfenStoneDao->rows()) {
		form.emplace(listField("details", slot, "userYuanfenStoneId"), toText(stone.id));
		form.emplace(listField("details", slot, "activeIndex"), std::to_string(slot + 1));
		++slot;
	}
	client.ask("/yuanfen/changeYuanfen.html", form);
}

constexpr struct Road {
	const char* name;
	void (*walk)(Client&);
} roads[] = {{"five levels", raise}, {"equipment as found", dress}, {"equipment at its best", improveEquipment},
	{"all training", train}, {"skills", study}, {"ten re-rolls", refineTenTimes}, {"an awakening", awaken},
	{"bonds", bind}};

// A club at that stage, with plenty of everything that a road can cost.
class Club {
public:
	Club(const Stage& stage, const std::string& folder) : client(folder) {
		client.change([&](Player& player) {
			player.user.level = stage.teamLevel;
			player.user.packageSize = player.user.todayBuyTrainCount = plenty;
			for (const Currency& currency : currencies) player.user.*currency.purse = plenty;
			addProp(player, Prop::SKILL_BOOK_ID, plenty);
			addProp(player, awakeningStar, plenty);
			for (int i = 0; i < 11; ++i)
				for (const int kind : {100, 200, 300}) give(player, RewardType::EQUIP, kind + stage.chapter);
			for (std::int64_t i = 0; stage.stones > 0 && i < bondSlots; ++i)
				give(player, RewardType::YUANFEN_STONE, firstStone(stage.stones) + i);
			field(player, stage.qualities);
		});
		growTo(stage.rating);
	}

	// The share of wins in that many matches against the clubs of a chapter.
	int percentWon(int chapter, int matches) const {
		zuqiu::SideInput mine;
		mine.formation = *DaoManager::formationDao->getFormationById(client.user.formationId);
		mine.fightCapacity = client.user.totalFightCapacity;
		mine.yuanfens = zuqiu::myYuanfens();
		for (const UserFootballer& him : team())
			mine.players.emplace_back(
				him, *DaoManager::footballerCardDao->getById(him.footballerCardId), zuqiu::Qiuchang::GROUP_RIGHT);
		const std::vector<LegendTollgateView> clubs = DaoManager::legendTollgateDao->listAll(chapter);
		Record record;
		for (int i = 0; i < matches; ++i)
			record.play(std::uint64_t(i + 1), mine, opponentOf(clubs[std::size_t(i) % clubs.size()].id));
		return record.won * 100 / matches;
	}

	// What it has left of everything that roads cost.
	std::vector<std::pair<std::string, std::int64_t>> purse() const {
		std::vector<std::pair<std::string, std::int64_t>> left;
		for (const Currency& currency : currencies) left.emplace_back(currency.name, client.user.*currency.purse);
		left.emplace_back("books", DaoManager::userPropDao->getUserPropByPropId(Prop::SKILL_BOOK_ID)->count);
		left.emplace_back("stars", DaoManager::userPropDao->getUserPropByPropId(awakeningStar)->count);
		left.emplace_back("trainings", -client.user.todayTrainedCount);
		return left;
	}

	Client client;

private:
	static constexpr std::int32_t plenty = 1'000'000'000;
	static constexpr std::int64_t awakeningStar = 921;

	static std::int64_t firstStone(std::int64_t quality) {
		return engine::Database::current().scalar("select min(id) from YuanfenStone where quality = ?", {quality});
	}

	// Replaces the eleven with whom every team begins.
	static void field(Player& player, const std::array<const char*, 2>& qualities) {
		std::set<std::int64_t> taken;
		for (UserFootballer former : team()) {
			const std::string position = DaoManager::footballerCardDao->getById(former.footballerCardId)->position;
			const std::string quality = qualities[std::size_t(former.teamIndex) % qualities.size()];
			const auto cards = DaoManager::footballerCardDao->rows();
			const auto card = std::ranges::find_if(cards, [&](const FootballerCard& card) {
				return card.position == position && card.qualityType == quality && taken.insert(card.id).second;
			});
			UserFootballer next = newFootballer(player, card->id);
			std::swap(next.status, former.status);
			std::swap(next.teamIndex, former.teamIndex);
			player.update(former);
			player.update(next);
		}
		rateTeam(player);
	}

	void growTo(std::int64_t rating) {
		for (bool grows = true; grows && client.user.totalFightCapacity < rating;) {
			grows = false;
			for (const UserFootballer& him : team())
				grows |= client.ask("/train/updateFootballerByDouzhi.html",
					{{"updateUserFootballerId", toText(him.id)}, {"increaseLevel", "1"}});
		}
	}
};

void print(const char* road, std::int64_t rating, int won) {
	std::printf("  %-22s %8s %4d%%", road, toText(rating).c_str(), won);
}

void compare(const Stage& stage, int matches) {
	int number = 0;
	const auto newClub = [&] {
		engine::Clock::stop({2030, 4, 1, 8}); // no midnight in between
		engine::Random::current().seed(1);
		return Club(stage, engine::dataFolder() + "/" + std::to_string(stage.chapter) + "-" + std::to_string(number++));
	};
	{
		const Club club = newClub();
		std::printf("chapter %d, team level %d, %s and %s at level %d\n", stage.chapter, stage.teamLevel,
			stage.qualities[0], stage.qualities[1], int(team().front().level));
		print("as they come", club.client.user.totalFightCapacity, club.percentWon(stage.chapter, matches));
		std::printf("\n");
	}
	for (const Road& road : roads) {
		Club club = newClub();
		const std::int64_t rating = club.client.user.totalFightCapacity;
		const auto before = club.purse();
		road.walk(club.client);
		print(road.name, club.client.user.totalFightCapacity - rating, club.percentWon(stage.chapter, matches));
		const auto after = club.purse();
		for (std::size_t i = 0; i < before.size(); ++i)
			if (const std::int64_t cost = before[i].second - after[i].second; cost > 0)
				std::printf("  %lld %s", static_cast<long long>(cost), before[i].first.c_str());
		std::printf("\n");
		std::fflush(stdout);
	}
}

} // namespace

void compareRoads(int matches) {
	for (const Stage& stage : stages) compare(stage, matches);
}
