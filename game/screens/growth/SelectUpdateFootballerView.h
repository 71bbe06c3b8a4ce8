#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses whose level is to rise: everybody whom the team's level and his own cap let grow.
class SelectUpdateFootballerView : public SelectFootballerBaseView {
protected:
	std::vector<UserFootballerWithCard> getFootballers() override;
	void selectFootballerHandler(std::int64_t id) override;

private:
	COMPONENT(SelectUpdateFootballerView)
};
