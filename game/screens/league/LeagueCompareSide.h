#pragma once

#include "game/app/widgets/TeamInFormation.h"
#include "game/net/responses/LeagueCup.h"
#include "game/screens/league/LeagueTeam.h"

// One of two teams that are compared.
class LeagueCompareSide : public Component {
public:
	void show(const PvpUserFootballerWithRankResponseData& view) {
		const PvpUserWithRank& user = view.pvpUserWithRank;
		level->setText("LV" + std::to_string(user.level));
		fightCapacity->setText(std::to_string(user.totalFightCapacity));
		ranking->setText(
			view.rankIndex > 0 ? std::to_string(view.rankIndex) : interfaceText("pvp.rank.not.in.ranking.board"));
		team->show(user);
		formationContainer->show(user.formationId, view.userFootballers);
	}

private:
	BIND(LeagueCompareSide, level, fightCapacity, ranking, team, formationContainer)

	Ref<Label> level, fightCapacity, ranking;
	Ref<LeagueTeam> team;
	Ref<TeamInFormation> formationContainer;
};
