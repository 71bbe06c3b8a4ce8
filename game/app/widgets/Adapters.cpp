#include "game/app/widgets/Adapters.h"

#include "engine/core/Stage.h"
#include "engine/core/Text.h"
#include "engine/graphics/Screen.h"

#include <cmath>

using engine::Screen;

namespace {

float usableWidth(float emptyWidth) {
	return Screen::current().width() - 2 * emptyWidth;
}

// How much a picture must grow to fill the screen's width; 1 if it does already.
float scaleToFill(const Widget& picture) {
	const float width = std::ceil(Screen::current().width());
	return picture.width() / picture.height() < width / Screen::height ? width / picture.width() : 1;
}

Node* findAnchor(const char* tag) {
	return engine::Stage::current().findByTag(tag);
}

} // namespace

void PercentWide::onStart() {
	sourceWidth = currentWidth;
	if (!Screen::exists()) return;
	const float width = usableWidth(emptyWidth);
	setEnabled(false);
	if (std::abs(sourceWidth - width) < 1) return;
	const float ratio = sourceWidth / width;
	if (TouchArea* touch = get<TouchArea>()) {
		const engine::Rect area = touch->area();
		touch->areaSize = Vec2{width, area.height};
	}
	for (Node* child : node().children()) {
		Widget* widget = child->get<Widget>();
		if (child->tag() == "PercentWide" && widget)
			widget->setSize({std::trunc(widget->width() / ratio), widget->height()});
		const Vec3 place = child->position();
		child->setPosition({place.x / ratio, place.y, place.z});
	}
	sourceWidth = width;
}

void GridPercentWide::followScreen() {
	if (!Screen::exists()) return;
	const float width = usableWidth(emptyWidth), before = grid->cellWidth;
	grid->cellWidth = width / float(numberPerScreent);
	grid->arrangeLater();
	// Its cells scroll as a whole, with the room around their contents.
	if (Widget* cells = grid->get<Widget>()) {
		cells->pivot = grid->pivot;
		cells->setSize({grid->cellWidth * float(grid->node().childCount()), grid->cellHeight});
	}
	scrollPanel->setSize({width, scrollPanel->height()});
	// The same cells stay in sight.
	if (auto* view = scrollPanel->get<ScrollView>())
		view->moveBy({view->clipOffset.x * (1 - grid->cellWidth / before), 0});
}

void LabelWarp::onStart() {
	Label* label = get<Label>();
	std::string fitting;
	if (!label || label->wrap(label->text(), fitting)) return;
	label->setText(engine::substring(fitting, 0, engine::length(fitting) - 1) + "...");
}

void ScalingHorizon::onUpdate() {
	const Widget* own = get<Widget>();
	const int width = own ? int(own->width()) : 0;
	if (!own || currentWidth == 0 || width == currentWidth) return;
	for (Node* child : node().children()) {
		const Vec3 place = child->position();
		child->setPosition({place.x * float(width) / float(currentWidth), place.y, place.z});
	}
	currentWidth = width;
}

void BgScale::onStart() {
	if (!Screen::exists()) return;
	if (const float scale = scaleToFill(*bg); scale != 1) bg->node().setScale({scale, scale, 1});
}

void BgPicScript::followScreen() {
	if (!Screen::exists()) return;
	const float filling = scaleToFill(*bg), scale = filling / bg->node().scale().x;
	if (scale == 1) return;
	bg->node().setScale({filling, filling, 1});
	// The places on the picture that the tutorial points at; without the first, this screen has none.
	if (!findAnchor("tutorial_3_1")) return;
	for (const char* tag : {"tutorial_3_1", "tutorial_11_1", "tutorial_7_1", "team", "tutorial_1_1", "Mailex"})
		if (Node* anchor = findAnchor(tag)) {
			const Vec3 place = anchor->position();
			anchor->setScale({filling, filling, 1});
			anchor->setPosition({place.x * scale, place.y * scale, place.z});
		}
}
