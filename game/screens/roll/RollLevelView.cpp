#include "game/screens/roll/RollLevelView.h"

#include "game/app/display/TextColors.h"
#include "game/data/growth/RollLevelWithCondition.h"

void RollLevelView::initView(const RollLevelWithCondition& level, bool leftSide, bool isActived) {
	levelNameLabel->setText(level.localizedName());
	levelNameLabel->setAlign(leftSide ? Label::Align::Right : Label::Align::Left);
	levelNameLabel->pivot.x = leftSide ? 1 : 0;
	levelNameLabel->node().setPosition({leftSide ? -16.0f : 16.0f, 0});
	levelNameLabel->color = isActived ? TextColors::gain : Color::hex(0xC8C8C8);
	leftArrowSprite->setActive(!leftSide);
	rightArrowSprite->setActive(leftSide);
	for (const auto& arrow : {leftArrowSprite, rightArrowSprite})
		arrow->setSprite(isActived ? "arrowEnabled" : "arrowDisabled");
}
