#include "host/Managers.h"

#include "engine/core/Numbers.h"
#include "engine/core/Random.h"
#include "game/data/campaign/EndlessTollgateDao.h"
#include "game/data/rules/Crest.h"
#include "game/data/squad/FormationDao.h"
#include "host/Calendar.h"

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

constexpr std::array places{"Altburg", "Birkwell", "Brunnsee", "Castelo", "Corvale", "Dorfel", "Dunmere", "Eastwyn",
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
		double(Managers::usualStrength(number)) * form.real(1 - dailyChange, 1 + dailyChange));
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

// The `wanted` closest ones, in the order of the list.
template <class Distance>
std::vector<PvpUser> closest(std::vector<PvpUser> managers, std::size_t wanted, Distance distance) {
	std::ranges::stable_sort(managers, {}, distance);
	managers.resize(std::min(wanted, managers.size()));
	std::ranges::sort(managers, {}, &PvpUser::userId);
	return managers;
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
	return isOne(userId) ? &managers[std::size_t(userId - firstUserId)] : nullptr;
}

bool Managers::isOne(std::int64_t userId) {
	return userId >= firstUserId && userId < firstUserId + count;
}

std::int32_t Managers::numberOf(const PvpUser& manager) {
	return std::int32_t(manager.userId - firstUserId);
}

std::int32_t Managers::placeOf(const PvpUser& who) {
	return isOne(who.userId) ? count - numberOf(who) : 0;
}

std::int64_t Managers::usualStrength(std::int32_t number) {
	return roundNearest<std::int64_t>(weakest * std::pow(bestToWeakest, rankOf(number)));
}

std::int32_t Managers::vipLevelOf(const PvpUser& manager) {
	constexpr double highest = 10;
	return isOne(manager.userId) ? std::int32_t(highest * std::pow(rankOf(numberOf(manager)), 2)) : 0;
}

std::vector<PvpUser> Managers::nearStrength(std::int64_t strength, std::size_t wanted) const {
	return closest(
		managers, wanted, [&](const PvpUser& manager) { return std::abs(manager.fightCapacity - strength); });
}

std::vector<PvpUser> Managers::nearPlace(std::int64_t place, std::size_t wanted) const {
	return closest(managers, wanted, [&](const PvpUser& manager) { return std::abs(placeOf(manager) - place); });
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

PvpUser someone(const Player& player, std::int64_t userId) {
	if (userId == player.id) return asOthersSee(player);
	const Managers managers;
	const PvpUser* manager = managers.find(userId);
	demand(manager, "Nobody out there has this number. Clubs on one computer don't meet.");
	return *manager;
}
