#pragma once

#include "game/screens/growth/SelectFootballerBaseView.h"

// Chooses who is to be awakened. Those who are ready come first.
class SelectFootballerView : public SelectFootballerBaseView {
protected:
	void onCreate() override { cellLayout = "Prefabs/selectFootballerCell"; }
	std::vector<UserFootballerWithCard> getFootballers() override;
	void selectFootballerHandler(std::int64_t id) override;

private:
	COMPONENT(SelectFootballerView)
};
