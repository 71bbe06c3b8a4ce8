#pragma once

#include "engine/widgets/Progress.h"
#include "game/app/Toolkit.h"

#include <cstdint>
#include <string>

// Assigns some of a number of points, by dragging or one by one.
class AttributeSlider : public Component {
public:
	Handlers<AttributeSlider&, bool> _valueChangeHandler; // whether to show its thumb, once the player has touched it

	void initSlider(const std::string& preName, std::int32_t max);
	void resetMax(std::int32_t free); // `free`: points left to hand out
	void showThumb() { thumb().setActive(true); }
	void hideThumb() { thumb().setActive(false); }
	std::int32_t value() const { return points; }
	void setValue(std::int32_t value); // capped at what is allowed now

private:
	BIND(AttributeSlider, preLabel, slider, valueLabel, increaseButton, decreaseButton)
	HANDLERS(AttributeSlider, clickIncrease, clickDecrease, dragThumb, refreshActive)

	void clickIncrease() { step(1); }
	void clickDecrease() { step(-1); }
	void step(std::int32_t more);
	void dragThumb();
	void refreshActive(); // the bar is pressed
	void refresh();
	Node& thumb() const { return *slider->node().findBelow("thumb"); }

	std::int32_t points = 0;
	std::int32_t maxShow = 0;  // at the end of the bar
	std::int32_t maxValue = 0; // allowed now
	bool isShowThumb = false;
	Ref<Label> preLabel;
	Ref<engine::Slider> slider;
	Ref<Label> valueLabel;
	Ref<Button> increaseButton;
	Ref<Button> decreaseButton;
};
