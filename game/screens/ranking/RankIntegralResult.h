#pragma once

#include "game/app/widgets/BaseAnimationView.h"
#include "game/app/widgets/SectionWithStarView.h"
#include "game/match/screens/result/ResultRoles.h"

// After a ranking match at the top grade: the points won or lost.
class RankIntegralResult : public BaseAnimationView, public zuqiu::RankResultPopup {
public:
	void show(const RankFinishResponseData& result) override;
	void init(std::int64_t integral);

private:
	BIND(RankIntegralResult, sectionWithStar, integralLabel, ground, blackCoverObj)
	HANDLERS(RankIntegralResult, afterStarAnimationFinish)

	Routine enter(std::int64_t integral);
	Routine afterStarAnimationFinish();

	Ref<SectionWithStarView> sectionWithStar;
	Ref<Label> integralLabel;
	Ref<Widget> ground;
	Ref<Node> blackCoverObj;
};
