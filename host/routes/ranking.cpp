// Ranking matches, and a look at the teams of others.

#include "game/net/responses/Ranking.h"
#include "host/Managers.h"
#include "host/Route.h"
#include "host/Team.h"

namespace {

PvpUserFootballersResponse listPvpUserActivateFootballers(Player& player, const Form& form) {
	PvpUserFootballersResponse response;
	teamOf(someone(player, form.number("pvpUserId"))).fill(response.data);
	return response;
}
ROUTE("/ranking/listPvpUserActivateFootballers.html", listPvpUserActivateFootballers)

PvpUserFootballerWithRankResponse listPvpUserActivateFootballersWithRank(Player& player, const Form& form) {
	const PvpUser who = someone(player, form.number("pvpUserId"));
	PvpUserFootballerWithRankResponse response;
	response.data.rankIndex = Managers::placeOf(who);
	describe(who, response.data.pvpUserWithRank);
	teamOf(who).fill(response.data);
	return response;
}
ROUTE("/ranking/listPvpUserActivateFootballersWithRank.html", listPvpUserActivateFootballersWithRank)

} // namespace
