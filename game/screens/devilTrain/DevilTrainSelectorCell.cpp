#include "game/screens/devilTrain/DevilTrainSelectorCell.h"

void DevilTrainSelectorCell::initMyView(int index) {
	cellIndex = index;
	circleObj->setActive(true);
	resetStatus();
}

void DevilTrainSelectorCell::clickCell() {
	if (!isOpen()) return;
	selectHandler(cellIndex);
	selectedSprite->setActive(true);
}

void DevilTrainSelectorCell::filter() {
	circleObj->setActive(false);
	resetStatus();
	filterAnimation->reset();
	filterAnimation->end.add({this, &DevilTrainSelectorCell::filtered});
	filterAnimation->set(0, "shaixuan_1_1_1", false);
}

void DevilTrainSelectorCell::filtered() {
	setActive(false);
}
