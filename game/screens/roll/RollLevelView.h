#pragma once

#include "game/app/Toolkit.h"

struct RollLevelWithCondition;

// A mark beside the bar of an ability: what a footballer who gets that far is called.
class RollLevelView : public Component {
public:
	void initView(const RollLevelWithCondition& level, bool leftSide, bool isActived);

private:
	BIND(RollLevelView, levelNameLabel, rightArrowSprite, leftArrowSprite)

	Ref<Label> levelNameLabel;
	Ref<Sprite> rightArrowSprite;
	Ref<Sprite> leftArrowSprite;
};
