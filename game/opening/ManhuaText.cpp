#include "game/opening/ManhuaText.h"

#include <algorithm>
#include <cmath>
#include <numbers>

void ManhuaText::onCreate() {
	constexpr Vec2 edge{26, 16};
	label->setText(interfaceText(key));
	box->setSize(label->textSize() + edge * 2);
	if (!tail) return;
	// The tail opens the box's outline, from whose inner edge on it is seen.
	constexpr float outline = 6, longest = 80;
	const float side = mouth.y < 0 ? -1.f : 1.f;
	const float reach = std::max(0.f, box->width() / 2 - 50);
	const Vec2 root{std::clamp(mouth.x * 0.7f, -reach, reach), side * (box->height() / 2 - outline)};
	const Vec2 middle{0, root.y + side * longest / 2};
	outside->setSize({box->width(), longest});
	outside->node().setPosition(middle);
	Vec2 way = mouth - root;
	const float lean = std::abs(way.y) * 0.6f;
	way.x = std::clamp(way.x, -lean, lean);
	tail->setPosition(root - middle);
	tail->setRotation({0, 0, std::atan2(way.x, -way.y) * 180 / std::numbers::pi_v<float>});
}
