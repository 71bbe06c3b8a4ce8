// The footballers on loan from the first matches: one stays, the others go home.

#include "game/data/rules/FootballerGrowth.h"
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

// A reserve for the position whose card doesn't play yet, or else somebody new: a team always has eleven.
UserFootballer substituteFor(Player& player, const UserFootballer& starter) {
	const auto team = DaoManager::userFootballerDao->queryTeamFootballers();
	const auto plays = [&](std::int64_t cardId) {
		return std::ranges::any_of(team,
			[&](const UserFootballer& other) { return other.id != starter.id && other.footballerCardId == cardId; });
	};
	const auto card = DaoManager::footballerCardDao->getById(starter.footballerCardId);
	const std::string position = card ? card->position : "";
	for (const auto& reserve : DaoManager::userFootballerDao->queryNormalFootballersByType(position))
		if (!reserve.foreignAid && !plays(reserve.footballerCardId)) return ownedFootballer(player, reserve.id);
	const auto beginners = BaseDao::queryCachObjectWithoutValidate<FootballerCard>(
		"select * from FootballerCard where cardType='QIUYUAN' and qualityType='WHITE' and position=? order by id",
		position);
	const auto found = std::ranges::find_if(beginners, [&](const FootballerCard& one) { return !plays(one.id); });
	demand(found != beginners.end(), "Nobody can take his place.");
	return newFootballer(player, found->id);
}

// Lets him go. What was put into him stays with the club.
void leave(Player& player, const UserFootballer& loaned) {
	player.user.spirit += loaned.totalExp;
	player.user.gameCoin += loaned.totalExp * FootballerGrowth::TWICE;
	dismiss(player, loaned);
}

void sendHome(Player& player, const UserFootballer& loaned) {
	if (loaned.isActive()) takePlace(player, substituteFor(player, loaned), loaned);
	leave(player, loaned);
}

VhDataChangeResponse selectForeignAid(Player& player, const Form& form) {
	if (!player.firstTime("kept a footballer on loan")) {
		player.reload(); // the game has missed the first answer
		return changed(player);
	}
	const UserFootballer chosen = ownedFootballer(player, form.number("ufbId"));
	demand(chosen.foreignAid, "That footballer is yours already.");
	leave(player, chosen);
	takePlace(player, newFootballer(player, chosen.footballerCardId), chosen);
	for (const auto& loaned : DaoManager::userFootballerDao->listAllForeignAids())
		sendHome(player, ownedFootballer(player, loaned.ufbId));
	rateTeam(player);
	return changed(player);
}
ROUTE("/player/selectForeignAid.html", selectForeignAid)

} // namespace
