#pragma once

#include "game/app/BaseView.h"

// The team's house: the ways to the footballers, to the formation and to the bag.
class TeamOperationController : public BaseView {
private:
	HANDLERS(TeamOperationController, goToFootballerList, showTeamFormationView, showPropListView)

	void goToFootballerList();
	void showTeamFormationView();
	void showPropListView();
};
