#pragma once

#include "game/app/Toolkit.h"
#include "game/data/squad/UserFormationView.h"

#include <vector>

class TeamLineupView;

// A formation to choose.
class TeamLineupCell : public Component {
public:
	UserFormationView userFormationView;
	Ref<TeamLineupView> teamLineupView;

	void changeCommonState(); // it can be used
	void changeLockState();
	void changeHighlineState(bool isHighline);
	void selectLineup();

protected:
	void onStart() override;

private:
	BIND(TeamLineupCell, commonState, lockState, highlineState, nameLabels)
	HANDLERS(TeamLineupCell, selectLineup)

	Ref<Node> commonState, lockState, highlineState;
	std::vector<Ref<Label>> nameLabels; // one for each of the first two
};
