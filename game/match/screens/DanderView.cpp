#include "game/match/screens/DanderView.h"

namespace zuqiu {

void DanderView::setValue(float value) {
	danderValue = value;
	const float turn = initRotate - 180 * value;
	node().setRotation({0, 0, turn});
	progress->setRotation({0, 0, -turn});
}

void DanderView::setBurning(bool isBurning) {
	get<Sprite>()->color = isBurning ? Color{} : Color::hex(0xB4B4B4);
	progress->setScale(isBurning ? 0.8f : 0.5f);
}

} // namespace zuqiu
