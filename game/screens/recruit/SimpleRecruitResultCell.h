#pragma once

#include "game/app/widgets/CardFace.h"

// One of several recruited footballers, in the summary.
class SimpleRecruitResultCell : public Component {
public:
	void show(const FootballerCard& footballerCard);

private:
	BIND(SimpleRecruitResultCell, card, nameLabel, qualitySprite)

	Ref<CardFace> card;
	Ref<Label> nameLabel;
	Ref<Sprite> qualitySprite;
};
