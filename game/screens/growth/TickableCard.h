#pragma once

#include "game/app/widgets/CardFace.h"

#include <cstdint>

// A card in a list from which the player chooses several: a tap ticks it, another unticks it.
class TickableCard : public Component {
protected:
	void show(const UserFootballerWithCard& footballer, bool selected);

	std::int64_t id = 0; // of the footballer
	Ref<Sprite> qualitySprite;

private:
	BIND(TickableCard, face, qualitySprite, nameLabel, selectedObject)

	Ref<CardFace> face;
	Ref<Label> nameLabel;
	Ref<Node> selectedObject;
};
