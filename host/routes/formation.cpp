// Who starts, and in which formation.

#include "game/data/rules/LineUp.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/data/squad/UserFormationDao.h"
#include "game/net/PlayerCopy.h"
#include "game/net/TypedResponse.h"
#include "host/Route.h"
#include "host/Squad.h"

#include <algorithm>
#include <set>

namespace {

Formation usableFormation(const Player& player, std::int64_t id) {
	const auto all = DaoManager::userFormationDao->listAllFormation(player.id);
	const auto formation = std::ranges::find(all, id, &UserFormationView::id);
	demand(formation != all.end(), "There is no such formation.");
	demand(!formation->locked || areAllFormationsOpen(player.user), "You can't play that formation yet.");
	return *formation;
}

// The footballers that the game names, in the order of the line-up.
std::vector<UserFootballer> namedStarters(const Player& player, const Form& form) {
	const auto ids = form.list("details", "userFootballerId");
	const auto indexes = form.list("details", "teamIndex");
	demand(ids.size() == indexes.size(), "That line-up makes no sense.");
	std::vector<UserFootballer> starters;
	for (std::size_t i = 0; i < ids.size(); ++i) {
		starters.push_back(ownedFootballer(player, ids[i]));
		demand(starters.back().isActive() || starters.back().status == "NORMAL", "Somebody is away.");
		starters.back().teamIndex = std::int32_t(indexes[i]);
	}
	std::ranges::stable_sort(starters, {}, &UserFootballer::teamIndex);
	return starters;
}

void demandLineUp(const std::vector<UserFootballer>& starters, const std::string& formation) {
	std::vector<std::string> places;
	for (const auto& [position, players] : linesOf(formation)) places.insert(places.end(), players, position);
	demand(starters.size() == places.size(), "A team has eleven players.");
	std::set<std::int64_t> cards;
	for (std::size_t i = 0; i < places.size(); ++i) {
		const auto card = DaoManager::footballerCardDao->getById(starters[i].footballerCardId);
		demand(card && card->position == places[i], "Somebody stands in the wrong position.");
		demand(cards.insert(card->id).second, "Nobody can play twice.");
	}
}

VhDataChangeResponse changeFormation(Player& player, const Form& form) {
	const Formation formation = usableFormation(player, form.number("formationId"));
	std::vector<UserFootballer> starters = namedStarters(player, form);
	demandLineUp(starters, formation.name);

	for (UserFootballer& former : DaoManager::userFootballerDao->queryTeamFootballers()) {
		if (std::ranges::find(starters, former.id, &UserFootballer::id) != starters.end()) continue;
		former.status = "NORMAL";
		former.teamIndex = 0;
		player.update(former);
	}
	for (std::size_t i = 0; i < starters.size(); ++i) {
		starters[i].status = "ACTIVATE";
		starters[i].teamIndex = std::int32_t(i);
		player.update(starters[i]);
	}
	player.user.formationId = formation.id;
	player.user.version += PlayerCopy::DATA_REFRESH_VERSION_RANGE; // the game has raised its own by as much
	rateTeam(player);

	return changed(player);
}
ROUTE("/player/changeFormation.html", changeFormation)

} // namespace
