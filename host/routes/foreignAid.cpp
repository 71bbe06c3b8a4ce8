// The footballers on loan from the first matches: one stays, the others go home.

#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "host/Route.h"
#include "host/Squad.h"

#include <algorithm>

namespace {

void takePlace(Player& player, UserFootballer footballer, const UserFootballer& former) {
	footballer.status = former.status;
	footballer.teamIndex = former.teamIndex;
	player.update(footballer);
}

// A reserve for the same position, whose card doesn't play yet.
std::optional<UserFootballer> substituteFor(const Player& player, const UserFootballer& starter) {
	const auto team = DaoManager::userFootballerDao->queryTeamFootballers();
	const auto plays = [&](const UserFootballer& reserve) {
		return std::ranges::any_of(team, [&](const UserFootballer& other) {
			return other.id != starter.id && other.footballerCardId == reserve.footballerCardId;
		});
	};
	const auto card = DaoManager::footballerCardDao->getById(starter.footballerCardId);
	for (const auto& reserve : DaoManager::userFootballerDao->queryNormalFootballersByType(card ? card->position : ""))
		if (!reserve.foreignAid && !plays(reserve)) return ownedFootballer(player, reserve.id);
	return std::nullopt;
}

// Whoever can't be replaced in the line-up stays on loan, so that a team always has eleven.
void sendHome(Player& player, const UserFootballer& loaned) {
	if (loaned.isActive()) {
		const auto substitute = substituteFor(player, loaned);
		if (!substitute) return;
		takePlace(player, *substitute, loaned);
	}
	dismiss(player, loaned);
}

VhDataChangeResponse selectForeignAid(Player& player, const Form& form) {
	if (!player.firstTime("kept a footballer on loan")) {
		player.reload(); // the game hasn't heard the first answer
		return changed(player);
	}
	const UserFootballer chosen = ownedFootballer(player, form.number("ufbId"));
	demand(chosen.foreignAid, "He is yours already.");
	dismiss(player, chosen);
	takePlace(player, newFootballer(player, chosen.footballerCardId), chosen);
	for (const auto& loaned : DaoManager::userFootballerDao->listAllForeignAids())
		sendHome(player, ownedFootballer(player, loaned.ufbId));
	rateTeam(player);
	return changed(player);
}
ROUTE("/player/selectForeignAid.html", selectForeignAid)

} // namespace
