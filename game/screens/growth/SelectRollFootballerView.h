#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses whose abilities are to be re-rolled.
class SelectRollFootballerView : public SelectFootballerBaseView {
protected:
	std::vector<UserFootballerWithCard> getFootballers() override;

private:
	COMPONENT(SelectRollFootballerView)
};
