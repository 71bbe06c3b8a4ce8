#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses whose level to raise, among those whom the team's level and their own cap still let grow.
class SelectUpdateFootballerView : public SelectFootballerBaseView {
protected:
	std::vector<UserFootballerWithCard> getFootballers() override;
	void selectFootballerHandler(std::int64_t id) override;

private:
	COMPONENT(SelectUpdateFootballerView)
};
