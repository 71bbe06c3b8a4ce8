#pragma once

#include "game/app/Toolkit.h"

#include "engine/skeleton/Figure.h"

// One of the circles of a gate; the player picks one.
class DevilTrainSelectorCell : public Component {
public:
	Handler<int> selectHandler; // gets the picked circle's index

	void initMyView(int index);
	void clickCell();
	void resetStatus() { selectedSprite->setActive(false); }
	void filter(); // it goes up in smoke
	bool isOpen() const { return isActive() && circleObj->isActive(); }

private:
	BIND(DevilTrainSelectorCell, selectedSprite, circleObj, filterAnimation)
	HANDLERS(DevilTrainSelectorCell, clickCell)

	void filtered();

	int cellIndex = 0;
	Ref<Sprite> selectedSprite; // marks the picked one
	Ref<Node> circleObj;
	Ref<engine::Figure> filterAnimation;
};
