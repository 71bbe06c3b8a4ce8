#pragma once

#include "game/app/Toolkit.h"
#include "game/data/config/Guide.h"

#include <string>

// A piece of advice, as tall as its text. Its button leads to the screen that it is about.
class StrategyDetailCell : public Component {
public:
	void init(const Guide& guide);

private:
	BIND(StrategyDetailCell, strategyNameLabel, strategyDesLabel, forwardButton)
	HANDLERS(StrategyDetailCell, clickForward)

	void clickForward();

	std::string viewName;
	Ref<Label> strategyNameLabel;
	Ref<Label> strategyDesLabel;
	Ref<Node> forwardButton;
};
