#pragma once

#include "game/app/BaseView.h"

// The team's house: leads to the footballers, the formation and the bag.
class TeamOperationController : public BaseView {
private:
	HANDLERS(TeamOperationController, goToFootballerList, showTeamFormationView, showPropListView)

	void goToFootballerList();
	void showTeamFormationView();
	void showPropListView();
};
