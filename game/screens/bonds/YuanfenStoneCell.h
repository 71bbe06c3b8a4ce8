#pragma once

#include "engine/input/DragItem.h"
#include "game/app/Toolkit.h"
#include "game/data/bond/UserYuanfenStoneView.h"

class YuanfenStonesView;

// A bond stone on the stone screens, either in a slot or in the stock, from which it is dragged out to the left. A tap
// focuses it, a second one sends it to a free slot.
class YuanfenStoneCell : public engine::DragItem {
public:
	UserYuanfenStoneView stone; // with its bond
	Ref<YuanfenStonesView> view;

	void show(const UserYuanfenStoneView& stone);
	void showInSlot(bool inSlot); // only the stone itself is seen in a slot, and while it is dragged
	void refresh(std::int64_t selectedId);

protected:
	void onCreate() override;

private:
	BIND(YuanfenStoneCell, stockObject, bgSprite, stoneSprite, nameLabel, statusSprite, selectedObject, newObject,
		sellObject)
	HANDLERS(YuanfenStoneCell, click)

	void click();
	void pickUp();

	double lastClick = -1; // in game time; -1 for none

	Ref<Node> stockObject;   // how it looks in the stock
	Ref<Sprite> bgSprite;    // the stone in the frame of its quality
	Ref<Sprite> stoneSprite; // and alone
	Ref<Label> nameLabel;
	Ref<Node> statusSprite; // shown if the player owns all its footballers
	Ref<Node> selectedObject;
	Ref<Sprite> newObject;
	Ref<Node> sellObject; // marked for the next sale
};
