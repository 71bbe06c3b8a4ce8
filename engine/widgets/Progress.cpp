#include "engine/widgets/Progress.h"

#include <algorithm>
#include <cmath>

namespace engine {

void ProgressBar::setValue(float value) {
	part = std::isnan(value) ? 0 : std::clamp(value, 0.f, 1.f);
	refresh();
}

void ProgressBar::refresh() {
	if (!bar)
		if (const Node* below = node().findBelow("bar")) bar = below->get<Sprite>();
	if (!bar) return;
	bar->fill = Sprite::Fill::Horizontal;
	bar->fillAmount = part;
}

void Slider::onCreate() {
	TouchArea* touch = get<TouchArea>();
	if (!touch) touch = &node().add<TouchArea>();
	touch->scrolls = false;
	touch->press.add({this, &Slider::pressed});
	touch->drag.add({this, &Slider::follow});
	touch->release.add({this, &Slider::released});
	refresh();
}

void Slider::setValue(float value) {
	if (steps > 1) value = std::round(value * float(steps - 1)) / float(steps - 1);
	const float before = this->value();
	ProgressBar::setValue(value);
	if (this->value() != before) change(node());
}

void Slider::refresh() {
	ProgressBar::refresh();
	if (!thumb) thumb = node().findBelow("thumb");
	const Widget* widget = get<Widget>();
	if (!thumb || !widget) return;
	const Rect bounds = widget->bounds();
	thumb->setPosition({bounds.left + value() * bounds.width, bounds.centre().y, thumb->position().z});
}

void Slider::pressed() {
	held = true;
	if (const Pointer* pointer = Touch::current().pointer(*get<TouchArea>())) follow(*pointer);
}

void Slider::released() {
	held = false;
	dragEnd(node());
}

void Slider::follow(const Pointer& pointer) {
	const Widget* widget = get<Widget>();
	if (!widget || widget->width() <= 0) return;
	setValue((node().toLocal(pointer.place).x - widget->bounds().left) / widget->width());
}

} // namespace engine
