#include "game/screens/league/LeagueFormationCompareView.h"

#include "engine/core/Text.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"

void LeagueFormationCompareView::preInit(
	const UserLeagueView& leftTeam, const UserLeagueView& rightTeam, const std::string& phase) {
	phaseSprite->setSprite(engine::toLower(phase));
	phaseSprite->useNaturalSize();
	integral->setText(std::to_string(leftTeam.integral) + ":" + std::to_string(rightTeam.integral));
	start("load", load(leftTeam.userId, rightTeam.userId));
}

Routine LeagueFormationCompareView::load(std::int64_t leftTeamUserId, std::int64_t rightTeamUserId) {
	Answer<FormationForCompareResponse> teams(Net::URL_LIST_FORMATION_FOR_COMPARE,
		{{"leftTeamUserId", std::to_string(leftTeamUserId)}, {"rightTeamUserId", std::to_string(rightTeamUserId)}});
	co_await teams;
	if (!teams->success) co_return;
	left->show(teams->data.leftTeam);
	right->show(teams->data.rightTeam);
}
