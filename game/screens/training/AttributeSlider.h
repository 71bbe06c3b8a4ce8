#pragma once

#include "engine/widgets/Progress.h"
#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// Hands out a part of some points: by dragging, or one by one.
class AttributeSlider : public Component {
public:
	Handlers<> _valueChangeHandler;

	void initSlider(const std::string& preName, std::int32_t max);
	void resetMax(std::int32_t free); // so many points are left to hand out
	std::int32_t value() const { return points; }

private:
	BIND(AttributeSlider, preLabel, slider, valueLabel, increaseButton, decreaseButton)
	HANDLERS(AttributeSlider, clickIncrease, clickDecrease, dragThumb)

	void clickIncrease() { setValue(points + 1); }
	void clickDecrease() { setValue(points - 1); }
	void dragThumb();
	void setValue(std::int32_t value);
	void refresh();

	std::int32_t points = 0;
	std::int32_t maxShow = 0;  // at the end of the bar
	std::int32_t maxValue = 0; // allowed now
	Ref<Label> preLabel;
	Ref<engine::Slider> slider;
	Ref<Label> valueLabel;
	Ref<Button> increaseButton;
	Ref<Button> decreaseButton;
};
