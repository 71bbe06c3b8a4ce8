#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses who takes part in an experiment. The caller says who may.
class SelectLabFootballerView : public SelectFootballerBaseView {
protected:
	std::vector<UserFootballerWithCard> getFootballers() override { return footballersWithPosition; }

private:
	COMPONENT(SelectLabFootballerView)
};
