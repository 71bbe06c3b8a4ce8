#pragma once

#include "game/app/widgets/BaseAnimationView.h"
#include "game/match/screens/result/ResultRoles.h"

#include <array>
#include <vector>

// After one of the three matches that decide on a promotion.
class RankRiseResult : public BaseAnimationView, public zuqiu::RankResultPopup {
public:
	void show(const RankFinishResponseData& result) override { init(result); }
	void init(const RankFinishResponseData& rankData);

private:
	BIND(RankRiseResult, resultBallThree, riseSprites, ground, blackCoverObj)
	HANDLERS(RankRiseResult, afterStarAnimationFinish)

	Routine enter();
	Routine afterStarAnimationFinish();

	std::array<std::int32_t, 3> results{}; // 1 won, -1 lost, 0 not played
	std::size_t newResultIndex = 0;        // of this match
	std::vector<Ref<Widget>> resultBallThree;
	std::vector<Ref<Sprite>> riseSprites;
	Ref<Widget> ground;
	Ref<Node> blackCoverObj;
};
