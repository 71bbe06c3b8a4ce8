#pragma once

#include "game/app/widgets/CardFace.h"

// One of several recruited footballers, in the summary.
class SimpleRecruitResultCell : public Component {
public:
	void show(const FootballerCard& footballerCard);
	void deal(float delay); // lets him pop up after a while

private:
	BIND(SimpleRecruitResultCell, light, card, nameLabel, qualitySprite)

	Ref<Sprite> light; // behind him, the brighter the better he is
	Ref<CardFace> card;
	Ref<Label> nameLabel;
	Ref<Sprite> qualitySprite;
};
