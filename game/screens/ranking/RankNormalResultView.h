#pragma once

#include "game/app/widgets/BaseAnimationView.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/match/screens/result/ResultRoles.h"

// After a ranking match: the grade before it and the grade after it. In the layout "Prefabs/result/rankUp" it stands on
// the stage of a great moment; in the other it lies on the result.
class RankNormalResultView : public BaseAnimationView, public zuqiu::RankResultPopup {
public:
	void show(const RankFinishResponseData& result) override;
	void init(std::int32_t beforeGrade, std::int32_t afterGrade, bool win);

private:
	BIND(RankNormalResultView, before, after, gradeUpOrDownSprite, upGradeAnimationObj, downGradeAnimationObj,
		changeLabel, blackCoverObj)
	HANDLERS(RankNormalResultView, afterStarAnimationFinish)

	Routine enter();
	Routine afterStarAnimationFinish();

	std::int32_t beforeGrade = 0;
	std::int32_t afterGrade = 0;
	Ref<SectionWithStarView> before, after;
	Ref<Sprite> gradeUpOrDownSprite;
	Ref<Node> upGradeAnimationObj, downGradeAnimationObj;
	Ref<Label> changeLabel;
	Ref<Widget> blackCoverObj; // none on a stage, which removes everything when it leaves
};
