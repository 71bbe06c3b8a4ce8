#pragma once

#include "game/screens/league/LeaguePhaseView.h"
#include "game/screens/league/LeagueTeam.h"

#include <vector>

// The first three teams of a season that is over.
class LeagueEndView : public LeaguePhaseView {
protected:
	void showPhase() override;

private:
	BIND(LeagueEndView, places, titleLabel, tipLabel)

	std::vector<Ref<LeagueTeam>> places;
	Ref<Label> titleLabel, tipLabel;
};
