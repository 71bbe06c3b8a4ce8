#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/CardFace.h"
#include "game/data/squad/UserFootballer.h"

// A footballer who can be trained, and how much of his potential is left.
class TrainListCell : public Component {
public:
	Handlers<const UserFootballer&> selectHandler;

	void initCell(const UserFootballer& footballer); // with his card

private:
	BIND(TrainListCell, face, qualitySprite, nameLabel, usedPotentialLabel, remainPotentialLabel)
	HANDLERS(TrainListCell, clickFootballer)

	void clickFootballer() { selectHandler(userFootballer); }

	UserFootballer userFootballer;
	Ref<CardFace> face;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Label> usedPotentialLabel;
	Ref<Label> remainPotentialLabel;
};
