#include "game/screens/handbook/StrategyDetailCell.h"

#include "engine/layout/Placement.h"
#include "game/app/services/ForwardUtil.h"

#include <algorithm>

void StrategyDetailCell::init(const Guide& guide) {
	viewName = guide.viewName;
	strategyNameLabel->setText(guide.localizedName());
	strategyDesLabel->setText(guide.localizedDes());
	forwardButton->setActive(guide.isCanForwardGuide());

	Widget& ground = *get<Widget>();
	constexpr float besidesText = 72, least = 112;
	ground.setSize({ground.width(), std::max(strategyDesLabel->height() + besidesText, least)});
	engine::Placement::placeBelow(node());
}

void StrategyDetailCell::clickForward() {
	ForwardUtil::forward(viewName);
}
