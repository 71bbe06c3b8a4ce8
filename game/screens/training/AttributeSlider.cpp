#include "game/screens/training/AttributeSlider.h"

#include "engine/core/Numbers.h"

#include <algorithm>

void AttributeSlider::initSlider(const std::string& preName, std::int32_t max) {
	preLabel->setText(preName);
	maxShow = maxValue = max;
	points = 0;
	isShowThumb = false;
	refresh();
}

void AttributeSlider::resetMax(std::int32_t free) {
	maxValue = points + free;
	refresh();
}

void AttributeSlider::step(std::int32_t more) {
	isShowThumb = true;
	setValue(points + more);
}

void AttributeSlider::refreshActive() {
	isShowThumb = true;
	_valueChangeHandler(*this, isShowThumb);
}

void AttributeSlider::dragThumb() {
	setValue(engine::roundNearest(slider->value() * float(maxShow)));
}

void AttributeSlider::setValue(std::int32_t value) {
	value = std::clamp(value, 0, maxValue);
	const bool changes = value != points;
	points = value;
	refresh();
	if (changes) _valueChangeHandler(*this, isShowThumb);
}

// Moves the bar back if it has gone too far.
void AttributeSlider::refresh() {
	slider->setValue(maxShow > 0 ? float(points) / float(maxShow) : 0);
	valueLabel->setText(std::to_string(points));
	decreaseButton->setUsable(points > 0);
	increaseButton->setUsable(points < maxValue);
}
