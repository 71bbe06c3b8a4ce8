// Making footballers better.

#include "game/data/rules/FootballerGrowth.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/Deed.h"

namespace {

VhDataChangeResponse lockFootballer(Player& player, const Form& form) {
	UserFootballer footballer = ownedFootballer(player, form.number("userFootballerId"));
	footballer.lockStatus = form.flag("lockStatus");
	player.update(footballer);
	return changed(player);
}
ROUTE("/train/lockFootballer.html", lockFootballer)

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

UserFootballerWithCard pupil(std::int64_t id) {
	const auto footballer = DaoManager::userFootballerDao->getUserFootballerWithCardById(id);
	demand(footballer && footballer->isQiuyuan(), "That footballer isn't in your club.");
	return *footballer;
}

VhDataChangeResponse raise(Player& player, const UserFootballerWithCard& pupil, const FootballerGrowth& up) {
	player.payCoins(up.coins());
	UserFootballer footballer = ownedFootballer(player, pupil.ufbId);
	did(player, Deed::FootballerLevelGained, up.reached.level - footballer.level);
	apply(footballer, up);
	player.update(footballer);
	rateTeam(player);
	return changed(player);
}

VhDataChangeResponse updateFootballer(Player& player, const Form& form) {
	const UserFootballerWithCard eater = pupil(form.number("updateUserFootballerId"));
	std::int64_t exp = 0;
	for (const UserFootballer4Update& food : dismissNamed(player,
			 DaoManager::userFootballerDao->queryUserFootballersForEaten(eater.ufbId), form.numbers("eatenCardIds")))
		exp += food.getEatenExp();
	const auto up = growthBy(eater, exp, levelCeiling(eater, player.user.level));
	demand(up && up->exp > 0, "This is already the highest level.");
	return raise(player, eater, *up);
}
ROUTE("/train/updateFootballer.html", updateFootballer)

VhDataChangeResponse updateFootballerByDouzhi(Player& player, const Form& form) {
	const UserFootballerWithCard fighter = pupil(form.number("updateUserFootballerId"));
	const std::int64_t levels = form.number("increaseLevel");
	demand(levels > 0, "Choose how many levels.");
	demand(levels <= levelCeiling(fighter, player.user.level) - fighter.level, "This is already the highest level.");
	const auto up = growthTo(fighter, fighter.level + levels);
	demand(up.has_value(), "Nobody knows how to get there.");
	demand(player.user.spirit >= up->exp, "You are short of fighting spirit.");
	player.user.spirit -= up->exp;
	return raise(player, fighter, *up);
}
ROUTE("/train/updateFootballerByDouzhi.html", updateFootballerByDouzhi)

} // namespace
