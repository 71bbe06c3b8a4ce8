#include "game/tutorial/TwoRectCollider.h"

void TwoRectCollider::refreshCollider() {
	constexpr float side = 1000, top = 500; // beyond every screen's edges
	const auto block = [this](std::size_t index, float left, float bottom, float right, float upper) {
		widgets[index]->node().setPosition({left, bottom});
		widgets[index]->setSize({right - left, upper - bottom});
		shades[index]->setSize({right - left, upper - bottom});
		shades[index]->setActive(false);
	};
	block(0, -side, -top, rect1.left, top);
	block(1, rect1.right(), -top, rect2.left, top);
	block(2, rect2.right(), -top, side, top);
	block(3, rect1.left, rect1.top(), rect1.right(), top);
	block(4, rect2.left, rect2.top(), rect2.right(), top);
	block(5, rect1.left, -top, rect1.right(), rect1.bottom);
	block(6, rect2.left, -top, rect2.right(), rect2.bottom);
}

void TwoRectCollider::darken() {
	for (const auto& shade : shades) shade->setActive(true);
}
