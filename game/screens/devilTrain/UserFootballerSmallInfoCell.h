#pragma once

#include "game/app/widgets/CardFace.h"

#include <cstdint>

// A footballer in short: his card with quality and name. Without an owned footballer it shows the card as new.
class UserFootballerSmallInfoCell : public Component {
public:
	void _initCell(std::int64_t userFootballerId, std::int64_t footballerId);

private:
	BIND(UserFootballerSmallInfoCell, face, qualitySprite, nameLabel)

	Ref<CardFace> face;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
};
