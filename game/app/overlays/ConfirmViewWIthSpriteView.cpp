#include "game/app/overlays/ConfirmViewWIthSpriteView.h"

#include "engine/core/Text.h"

void ConfirmViewWIthSpriteView::initMessage(const std::string& message) {
	const auto lines = engine::split(message, "\n");
	const bool two = lines.size() > 1;
	lineOne->setActive(true);
	lineTwo->setActive(two);
	const Vec3 place = lineOne->node().position();
	lineOne->node().setPosition({place.x, float(two ? two_line_height : one_line_height), place.z});
	// Both are marked as unfinished before either can finish.
	lineTwo->isFinish = false;
	lineOne->initView(lines[0], {this, &ConfirmViewWIthSpriteView::toCenterView});
	if (two) lineTwo->initView(lines[1], {this, &ConfirmViewWIthSpriteView::toCenterView});
}

void ConfirmViewWIthSpriteView::toCenterView() {
	if (!lineOne->isFinish || (lineTwo->isActive() && !lineTwo->isFinish)) return;
	const Vec3 place = node().position();
	node().setPosition({place.x, 0, place.z});
}
