#include "host/Managers.h"

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "game/data/bond/UserYuanfenStoneDao.h"
#include "game/data/bond/YuanfenStoneDao.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/TeamLevelDao.h"
#include "game/data/player/UserBuffDao.h"
#include "game/data/rules/BondSlots.h"
#include "game/data/rules/Crest.h"
#include "game/data/rules/LineUp.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/FormationDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Calendar.h"
#include "host/Squad.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <iterator>

using engine::Random;
using engine::roundNearest;

namespace {

constexpr std::int64_t firstUserId = 900'001; // far above any player's
constexpr double weakest = 10'000, bestToWeakest = 13, dailyChange = 0.05;
constexpr std::int32_t lowestLevel = 10, highestLevel = 60, grades = 50;

constexpr std::array places{"Altburg", "Birkwell", "Brunnau", "Castelo", "Corvale", "Dorfel", "Dunmere", "Eastwyn",
	"Elmford", "Estmar", "Falkau", "Fernhal", "Grotta", "Gullport", "Hafnir", "Hexley", "Isola", "Ivydale", "Juvara",
	"Kastell", "Kelmoor", "Lagoa", "Larkton", "Millwick", "Montar", "Mossgate", "Norvale", "Oxmere", "Pinehill",
	"Quayton", "Rushby", "Saltwick", "Tarnby", "Thornlea", "Ulmsted", "Vexford", "Westmoor", "Yarrowby", "Zellbach",
	"Zundert"};
constexpr std::array kinds{"Rovers", "United", "City", "Town", "Stars", "Foxes", "Lions", "Bears", "Wolves", "Comets",
	"Ravens", "Otters", "Eagles", "Kings", "Bees"};
static_assert(places.size() * kinds.size() == Managers::count, "each manager has a name of his own");

// From 0, the weakest, to 1.
double rankOf(std::int32_t number) {
	return double(number) / (Managers::count - 1);
}

std::string nameOf(std::int32_t number) {
	const std::size_t mixed = std::size_t(number) * 271 % Managers::count; // neighbours don't share a town
	return std::string(places[mixed % places.size()]) + " " + kinds[mixed / places.size()];
}

std::int64_t strengthToday(std::int32_t number) {
	Random form(std::uint64_t(today()) * Managers::count + std::uint64_t(number));
	return roundNearest<std::int64_t>(
		weakest * std::pow(bestToWeakest, rankOf(number)) * form.real(1 - dailyChange, 1 + dailyChange));
}

PvpUser make(std::int32_t number, const std::vector<Formation>& formations) {
	Random traits(std::uint64_t(number) + 1);
	PvpUser manager;
	manager.userId = firstUserId + number;
	manager.teamName = nameOf(number);
	manager.icon = Crest::picture(int(traits.integer(1, Crest::choices)));
	manager.iconBg = Crest::border(int(traits.integer(1, Crest::choices)));
	manager.level = lowestLevel + roundNearest<std::int32_t>((highestLevel - lowestLevel) * rankOf(number));
	manager.grade = 1 + grades * number / Managers::count;
	manager.winCount = traits.integer(20, 60) + 4 * manager.grade;
	manager.lostCount = traits.integer(20, 60) + 2 * manager.grade;
	manager.fightCapacity = strengthToday(number);
	std::vector<std::int64_t> open;
	for (const Formation& formation : formations)
		if (formation.unlockLevel <= manager.level) open.push_back(formation.id);
	manager.formationId = std::int32_t(open[traits.index(open.size())]);
	return manager;
}

// The closest so many of a list in order.
template <class Distance>
std::vector<PvpUser> closest(std::vector<PvpUser> managers, std::size_t wanted, Distance distance) {
	std::ranges::stable_sort(managers, {}, distance);
	managers.resize(std::min(wanted, managers.size()));
	std::ranges::sort(managers, {}, &PvpUser::userId);
	return managers;
}

// Picks a manager's footballers: the better he is, the rarer their cards.
class Scout {
public:
	Scout(Random& draws, double rank) : draws(draws), rank(rank), cards(DaoManager::footballerCardDao->rows()) {
		std::erase_if(cards, [](const FootballerCard& card) { return card.cardType != "QIUYUAN"; });
	}

	FootballerCard pick(const std::string& position) {
		const double wanted = rank * (qualities.size() - 1) + draws.real(-1, 1);
		const auto distance = [&](const FootballerCard& card) {
			const auto quality = std::ranges::find(qualities, card.qualityType) - qualities.begin();
			return card.position == position ? std::abs(double(quality) - wanted) : 1000;
		};
		std::ranges::sort(cards, {}, [&](const FootballerCard& card) { return std::pair(distance(card), card.id); });
		const auto alike = std::ranges::count(cards, distance(cards.front()), distance);
		const auto found = cards.begin() + std::ptrdiff_t(draws.index(std::size_t(alike)));
		FootballerCard card = *found;
		cards.erase(found); // nobody plays twice
		return card;
	}

private:
	static constexpr std::array<std::string_view, 6> qualities{FootballerCard::QUALITY_WHITE,
		FootballerCard::QUALITY_GREEN, FootballerCard::QUALITY_BLUE, FootballerCard::QUALITY_RED,
		FootballerCard::QUALITY_PURPLE, FootballerCard::QUALITY_ORANGE};

	Random& draws;
	double rank;
	std::vector<FootballerCard> cards;
};

// As far as a team of that level can have brought him.
void raise(UserFootballer& footballer, const FootballerCard& card, const TeamLevel& limits) {
	const std::array<std::int64_t, 3> ceilings{card.awakenBeforeLevel, card.awakenLevelOne, card.awakenLevelTwo};
	while (footballer.evolveTimes < card.maxEvolve &&
		ceilings[std::size_t(footballer.evolveTimes)] < limits.footballerLevelLimit)
		++footballer.evolveTimes;
	footballer.maxLevel = ceilings[std::size_t(footballer.evolveTimes)];
	footballer.level = std::min<std::int64_t>(footballer.maxLevel, limits.footballerLevelLimit);
	const auto skillLevel = [&](std::int64_t skill) {
		const auto known = DaoManager::footballerSkillDao->getSkillById(skill);
		return known ? std::min<std::int64_t>(known->maxLevel, limits.skillLevelLimit) : 0;
	};
	footballer.skillOneLevel = skillLevel(card.skillOneId);
	footballer.skillTwoLevel = skillLevel(card.skillTwoId);
}

// One more stone with each fifth of the ladder.
std::vector<PvpYuanfenView> pickStones(Random& draws, double rank) {
	std::vector<YuanfenStone> stock = DaoManager::yuanfenStoneDao->rows();
	std::vector<PvpYuanfenView> stones;
	for (std::int32_t slot = 1; slot <= bondSlots && rank >= double(slot) / (bondSlots + 1) && !stock.empty(); ++slot) {
		const auto found = stock.begin() + std::ptrdiff_t(draws.index(stock.size()));
		stones.push_back({found->id, slot, draws.real(0, 1) < rank});
		stock.erase(found);
	}
	return stones;
}

} // namespace

Managers::Managers() {
	const std::vector<Formation> formations = DaoManager::formationDao->rows();
	const std::vector<EndlessTollgate> floors = DaoManager::endlessTollgateDao->rows();
	for (std::int32_t number = 0; number < count; ++number) {
		managers.push_back(make(number, formations));
		for (const EndlessTollgate& floor : floors)
			if (floor.fightCapacity <= managers.back().fightCapacity)
				managers.back().maxEndlessIndex = std::max(managers.back().maxEndlessIndex, floor.tollgateIndex);
	}
}

const PvpUser* Managers::find(std::int64_t userId) const {
	const std::int64_t number = userId - firstUserId;
	return number >= 0 && number < count ? &managers[std::size_t(number)] : nullptr;
}

std::int32_t Managers::numberOf(const PvpUser& manager) {
	return std::int32_t(manager.userId - firstUserId);
}

std::vector<PvpUser> Managers::nearStrength(std::int64_t strength, std::size_t wanted) const {
	return closest(
		managers, wanted, [&](const PvpUser& manager) { return std::abs(manager.fightCapacity - strength); });
}

std::vector<PvpUser> Managers::nearPlace(std::int64_t place, std::size_t wanted) const {
	return closest(
		managers, wanted, [&](const PvpUser& manager) { return std::abs(count - numberOf(manager) - place); });
}

std::vector<PvpUser> Managers::ofGrades(std::int32_t lowest, std::int32_t highest) const {
	std::vector<PvpUser> found;
	std::ranges::copy_if(managers, std::back_inserter(found),
		[&](const PvpUser& manager) { return manager.grade >= lowest && manager.grade <= highest; });
	return found;
}

PvpUser asOthersSee(const Player& player) {
	PvpUser self;
	self.userId = player.id;
	self.level = player.user.level;
	self.fightCapacity = player.user.totalFightCapacity;
	self.teamName = player.user.teamName;
	self.icon = player.user.icon;
	self.iconBg = player.user.iconBg;
	self.formationId = player.user.formationId;
	return self;
}

Team teamOf(const PvpUser& manager) {
	const double rank = rankOf(Managers::numberOf(manager));
	Random draws(std::uint64_t(manager.userId));
	Scout scout(draws, rank);
	const auto formation = DaoManager::formationDao->getFormationById(manager.formationId);
	const auto limits = DaoManager::teamLevelDao->getByLevel(manager.level);
	Team team;
	for (const auto& [position, players] : linesOf(formation->name))
		for (int i = 0; i < players; ++i) {
			const FootballerCard card = scout.pick(position);
			UserFootballer& footballer = team.footballers.emplace_back(asOnCard(card));
			footballer.id = manager.userId * 100 + std::ssize(team.footballers);
			footballer.userId = manager.userId;
			footballer.status = "ACTIVATE";
			footballer.teamIndex = std::int32_t(std::ssize(team.footballers) - 1);
			raise(footballer, card, *limits);
		}
	const double factor = double(manager.fightCapacity) / strengthOf(team.footballers);
	for (UserFootballer& footballer : team.footballers) improve(footballer, factor);
	team.stones = pickStones(draws, rank);
	return team;
}

Team teamOf(const Player&) {
	Team team;
	team.footballers = DaoManager::userFootballerDao->queryTeamFootballers();
	for (const UserYuanfenStoneView& stone : DaoManager::userYuanfenStoneDao->listAllActive())
		team.stones.push_back({stone.yuanfenStoneId, stone.activeIndex, stone.allOwned});
	team.buffs = DaoManager::userBuffDao->listActiveBuff();
	return team;
}
