#pragma once

#include "game/app/Toolkit.h"
#include "game/data/campaign/LegendTollgateView.h"

#include <vector>

// A tollgate on the page of its chapter. A tap shows its details.
class TollgatePrefabController : public Component {
public:
	void init(const LegendTollgateView& tollgate, bool isCurrent);

private:
	BIND(TollgatePrefabController, button, nameLabel, icon, iconBg, hard, starPlaces, stars, currentMark)
	HANDLERS(TollgatePrefabController, clickTollgate)

	void clickTollgate();

	LegendTollgateView tollgate;
	Ref<Button> button;
	Ref<Label> nameLabel;
	Ref<Sprite> icon, iconBg; // the badge of the team that waits there
	Ref<Node> hard;           // marks a strong one
	Ref<Node> starPlaces;
	std::vector<Ref<Node>> stars;
	Ref<Node> currentMark; // the next opponent
};
