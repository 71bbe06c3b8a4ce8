// Making footballers better.

#include "game/data/database/DaoManager.h"
#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

#include <algorithm>

namespace {

VhDataChangeResponse lockFootballer(Player& player, const Form& form) {
	UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	footballer.lockStatus = form.flag("lockStatus");
	player.update(footballer);
	return changed(player);
}
ROUTE("/train/lockFootballer.html", lockFootballer)

// Lets the named ones go, and answers the experience that they leave behind.
std::int64_t eat(Player& player, std::int64_t eater, std::vector<std::int64_t> ids) {
	std::ranges::sort(ids);
	demand(!ids.empty() && std::ranges::adjacent_find(ids) == ids.end(), "Choose whom to train with.");
	std::int64_t exp = 0;
	std::size_t found = 0;
	for (const UserFootballer4Update& food : DaoManager::userFootballerDao->queryUserFootballersForEaten(eater)) {
		if (!std::ranges::binary_search(ids, food.ufbId)) continue;
		++found;
		exp += food.getEatenExp();
		dismiss(player, ownedFootballer(player, food.ufbId));
	}
	demand(found == ids.size(), "One of them is needed elsewhere.");
	return exp;
}

void apply(UserFootballer& footballer, const FootballerGrowth& up) {
	footballer.level = up.reached.level;
	footballer.levelExp = up.levelExp();
	footballer.totalExp += up.exp;
	footballer.currentAgility += std::int64_t(up.gains.agility);
	footballer.currentStrength += std::int64_t(up.gains.strength);
	footballer.currentTechnique += std::int64_t(up.gains.technique);
	footballer.currentDefense += std::int64_t(up.gains.defense);
	footballer.currentFighting += std::int64_t(up.gains.fighting);
	footballer.currentPhysicalPower += std::int64_t(up.gains.physicalPower);
	footballer.fightCapacity += up.fightCapacity;
}

VhDataChangeResponse updateFootballer(Player& player, const Form& form) {
	const std::int64_t id = form.number("updateUserFootballerId");
	const auto eater = DaoManager::userFootballerDao->getUserFootballerWithCardById(id);
	demand(eater && eater->cardType == "QIUYUAN", "That footballer isn't in your club.");
	const auto up =
		growthBy(*eater, eat(player, id, form.numbers("eatenCardIds")), levelCeiling(*eater, player.user.level));
	demand(up && up->exp > 0, "The highest level is reached already.");
	player.payCoins(up->coins());

	UserFootballer footballer = ownedFootballer(player, id);
	did(player, Deed::FootballerLevelGained, up->reached.level - footballer.level);
	apply(footballer, *up);
	player.update(footballer);
	rateTeam(player);
	return changed(player);
}
ROUTE("/train/updateFootballer.html", updateFootballer)

} // namespace
