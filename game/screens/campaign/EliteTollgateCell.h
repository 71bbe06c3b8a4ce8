#pragma once

#include "game/app/Toolkit.h"
#include "game/data/campaign/LegendTollgate.h"

#include <vector>

// An elite team. A tap shows its details, or says why it can't be played yet.
class EliteTollgateCell : public Component {
public:
	LegendTollgate tollgate;

	void init(const LegendTollgate& tollgate);
	void initCell();

private:
	BIND(EliteTollgateCell, nameLabel, sprite, icon, iconBg, starPlaces, stars)
	HANDLERS(EliteTollgateCell, clickTollgate)

	void clickTollgate();

	Ref<Label> nameLabel;
	Ref<Sprite> sprite;
	Ref<Sprite> icon, iconBg; // the team's badge
	Ref<Node> starPlaces;
	std::vector<Ref<Node>> stars;
};
