#pragma once

#include "game/app/DialogView.h"
#include "game/data/competition/UserLeagueView.h"
#include "game/screens/league/LeagueCompareSide.h"

// The two teams of a pair side by side, each in its formation.
class LeagueFormationCompareView : public DialogView {
public:
	void preInit(const UserLeagueView& leftTeam, const UserLeagueView& rightTeam, const std::string& phase);

private:
	BIND(LeagueFormationCompareView, phaseSprite, integral, left, right)

	Routine load(std::int64_t leftTeamUserId, std::int64_t rightTeamUserId);

	Ref<Sprite> phaseSprite;
	Ref<Label> integral;
	Ref<LeagueCompareSide> left, right;
};
