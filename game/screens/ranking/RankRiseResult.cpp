#include "game/screens/ranking/RankRiseResult.h"

#include "game/data/competition/UserRank.h"

#include <algorithm>

void RankRiseResult::init(const RankFinishResponseData& rankData) {
	results = {rankData.firstRiseBefore, rankData.secondRiseBefore, rankData.thirdRiseBefore};
	const auto open = std::find(results.begin(), results.end() - 1, UserRank::RISE_NORMAL_SCORE);
	newResultIndex = std::size_t(open - results.begin());
	*open = rankData.isWin() ? UserRank::RISE_WIN_SCORE : UserRank::RISE_LOSE_SCORE; // a draw counts as lost

	blackCoverObj->setActive(true);
	for (std::size_t i = 0; i <= newResultIndex; ++i) {
		riseSprites[i]->setSprite(results[i] > 0 ? "win" : "lose");
		riseSprites[i]->setActive(i < newResultIndex && results[i] != UserRank::RISE_NORMAL_SCORE);
	}
	setActive(true);
	start("enter", enter());
}

Routine RankRiseResult::enter() {
	constexpr double pause = 4 / fps;
	for (const auto& ball : resultBallThree) {
		ball->setActive(true);
		co_await seconds(pause);
	}
	riseSprites[newResultIndex]->setActive(true);
	co_await nextFrame();
	blackCoverObj->setActive(false);
}

Routine RankRiseResult::afterStarAnimationFinish() {
	std::vector<Ref<Widget>> fading = resultBallThree;
	fading.push_back(ground);
	co_await disappear(fading, blackCoverObj);
}
