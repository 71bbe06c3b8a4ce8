#pragma once

#include "engine/input/DragItem.h"
#include "game/app/Toolkit.h"
#include "game/data/equipment/UserEquipment.h"

class EquipmentView;

// A piece of equipment, in the list or in its wearer's slot. It can be tapped, and dragged between the two.
class EquipmentCell : public engine::DragItem {
public:
	UserEquipment userEquipment;
	Ref<EquipmentView> equipmentView;

	void initCell();
	void changeState(bool isForSale); // with its price, and a tick once it is chosen
	void selectEquipment(bool selected);

protected:
	void onCreate() override;

private:
	BIND(EquipmentCell, imageSprite, nameLabel, selectedObject, coinObject, coinLabel, checkedObjec, addLabel)
	HANDLERS(EquipmentCell, onSelectEquipment)

	void onSelectEquipment();

	bool isForSale = false;
	Ref<Sprite> imageSprite;
	Ref<Label> nameLabel;
	Ref<Node> selectedObject;
	Ref<Node> coinObject;
	Ref<Label> coinLabel;
	Ref<Node> checkedObjec;
	Ref<Label> addLabel; // its level
};
