#pragma once

#include "game/app/widgets/FootballerHead.h"

#include <cstdint>

struct FootballerCard;
struct UserFootballer;
struct UserFootballerWithCard;

// A footballer's large card: the whole figure on the ground of the card's quality, with name, position and level.
class CardPortrait : public Component {
public:
	void show(const UserFootballer& footballer); // whose card is attached; another manager's wears that team's shirt
	void show(const UserFootballerWithCard& footballer);
	void show(const FootballerCard& card); // that the player may not own
	void tint(Color color);                // its pictures; the texts stay as they are

private:
	BOUND(CardPortrait)

	template <class Card>
	void show(const Card& card, std::int64_t cardId, std::int64_t footballerLevel, FootballerHead::Shirt shirt);

	Ref<Sprite> kapaiBgSprite;
	Ref<Sprite> kapaiSprite;
	Ref<Sprite> positionSprite;
	Ref<Label> positionLabel;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Node> levelGround;
	Ref<Label> levelLabel;
};
