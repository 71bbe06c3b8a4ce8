#include "game/opening/ManhuaText.h"

#include <algorithm>
#include <cmath>
#include <numbers>

void ManhuaText::onCreate() {
	constexpr Vec2 edge{26, 16};
	label->setText(interfaceText(key));
	box->setSize(label->textSize() + edge * 2);
	if (!tail) return;
	const float side = mouth.y < 0 ? -1.f : 1.f;
	const float reach = box->width() / 2 - 44;
	const Vec2 root{std::clamp(mouth.x / 2, -reach, reach), side * (box->height() / 2 - 4)};
	const Vec2 way = mouth - root;
	tail->setPosition(root);
	tail->setRotation({0, 0, std::atan2(way.x, -way.y) * 180 / std::numbers::pi_v<float>});
}
