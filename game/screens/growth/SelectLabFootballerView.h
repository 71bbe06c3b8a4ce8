#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses who takes part in an experiment. Whoever opens the list says who may.
class SelectLabFootballerView : public SelectFootballerBaseView {
protected:
	std::vector<UserFootballerWithCard> getFootballers() override { return footballersWithPosition; }

private:
	COMPONENT(SelectLabFootballerView)
};
