#pragma once

#include "game/app/Toolkit.h"

struct UserFootballerWithCard;

// A footballer's large card: the whole figure on the ground of the card's quality, with name, position and level.
class CardPortrait : public Component {
public:
	void show(const UserFootballerWithCard& footballer);

private:
	BIND(CardPortrait, kapaiBgSprite, kapaiSprite, positionSprite, positionLabel, qualitySprite, nameLabel, levelLabel)

	Ref<Sprite> kapaiBgSprite;
	Ref<Sprite> kapaiSprite;
	Ref<Sprite> positionSprite;
	Ref<Label> positionLabel;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Label> levelLabel;
};
