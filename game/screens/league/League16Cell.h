#pragma once

#include "game/data/competition/League.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/screens/league/LeagueTeam.h"

#include <optional>

// A pair of a knockout phase, or of the next one as far as it is known.
class League16Cell : public Component {
public:
	using Team = std::optional<UserLeagueView>;

	// Only a pair of the present phase can be bet on.
	void initCell(const League& currentLeague, const Team& leftTeamView, const Team& rightTeamView, bool showBetStatus);

private:
	BIND(League16Cell, left, right, waits, selectedObject)
	HANDLERS(League16Cell, onClickCell)

	void refreshBetStatus();
	void onClickCell();

	Ref<LeagueTeam> left, right;
	Ref<Node> waits;          // in place of a team that isn't known yet, or of both
	Ref<Node> selectedObject; // the player's own pair
	Team leftTeam, rightTeam;
	League league;
	bool takesBets = false;
	Ref<Node> betMark;
};
