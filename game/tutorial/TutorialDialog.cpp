#include "game/tutorial/TutorialDialog.h"

#include "engine/core/Text.h"

void TutorialDialog::show(const std::string& tip, bool showNext, bool narrow) {
	constexpr float shortWidth = 260, font = 24;
	constexpr std::size_t shortLength = 40;
	constexpr Vec2 edge{24, 20};

	const std::size_t length = engine::length(tip);
	tipLabel->setSize({length < shortLength ? shortWidth : font * float(length / (narrow ? 5 : 3) + 1), 0});
	tipLabel->setText(tip);
	bubble->setSize(tipLabel->size() + edge * 2);
	nextObject->setActive(showNext);
	nextObject->setPosition({bubble->bounds().right() - edge.x, bubble->bounds().bottom});
}
