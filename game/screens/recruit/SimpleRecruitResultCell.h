#pragma once

#include "game/app/widgets/CardFace.h"

// One of several recruited footballers, in the summary.
class SimpleRecruitResultCell : public Component {
public:
	void show(const FootballerCard& footballerCard);
	void deal(float delay); // he pops up after that many seconds

private:
	BIND(SimpleRecruitResultCell, light, card, nameLabel, qualitySprite)

	Ref<Sprite> light; // behind him; the better he is, the brighter
	Ref<CardFace> card;
	Ref<Label> nameLabel;
	Ref<Sprite> qualitySprite;
};
