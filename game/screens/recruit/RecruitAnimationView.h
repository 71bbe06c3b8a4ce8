#pragma once

#include "game/app/BaseView.h"

#include "engine/skeleton/Figure.h"

// The show of a draw: one ball, or ten, bursting into light. Their colour climbs from quality to quality, up to that of
// the best footballer. It closes by itself and reveals the result.
class RecruitAnimationView : public BaseView {
public:
	bool autoAnimation = false; // begins without waiting for a tap

	void showAnimation();

protected:
	void onStart() override;

private:
	BIND(RecruitAnimationView, skeletonAnimation, skeletonAnimation2, bgSprite1, bgSprite2, rewardPlusTenSprite,
		fingerAnimationObj)
	HANDLERS(RecruitAnimationView, showAnimation)

	Routine raiseColor();
	void animationEnd(engine::Figure& figure, int track);

	Ref<engine::Figure> skeletonAnimation;  // the balls
	Ref<engine::Figure> skeletonAnimation2; // the light that reveals who was found
	Ref<Sprite> bgSprite1;                  // while it waits for the tap
	Ref<Sprite> bgSprite2;                  // during the show
	Ref<Node> rewardPlusTenSprite;          // marks a draw of ten
	Ref<Node> fingerAnimationObj;           // "tap here"
	bool shilianchou = false;               // ten at once
	bool clickedAnimation = false;          // it has begun
};
