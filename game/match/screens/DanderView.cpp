#include "game/match/screens/DanderView.h"

namespace zuqiu {

void DanderView::setValue(float value) {
	danderValue = value;
	const float turn = initRotate - 180 * value;
	node().setRotation({0, 0, turn});
	progress->setRotation({0, 0, -turn});
}

} // namespace zuqiu
