#pragma once

#include "game/app/Toolkit.h"
#include "game/app/widgets/CardFace.h"

struct UserFootballer4Equipment;

// A footballer on the equipment screen. A dot says that the bag holds something better for him.
class FootballerForEquipmentCell : public Component {
public:
	Handlers<FootballerForEquipmentCell&> selectHandler;
	std::int64_t footballerId = 0;

	void initCell(const UserFootballer4Equipment& userFootballer, bool hasBetter); // with his card

private:
	BIND(FootballerForEquipmentCell, face, qualitySprite, nameLabel, selectedObject, redPoint)
	HANDLERS(FootballerForEquipmentCell, onSelectFootballer)

	void onSelectFootballer() { selectHandler(*this); }

	Ref<CardFace> face;
	Ref<Sprite> qualitySprite;
	Ref<Label> nameLabel;
	Ref<Node> selectedObject;
	Ref<Node> redPoint;
};
