#include "game/screens/ranking/RankIntegralResult.h"

#include "game/app/display/ColorUtils.h"

void RankIntegralResult::show(const RankFinishResponseData& result) {
	const UserRankRecord& record = result.userRankRecord;
	init(record.challengeAfterIntegral - record.challengeBeforeIntegral);
}

void RankIntegralResult::init(std::int64_t integral) {
	blackCoverObj->setActive(true);
	setActive(true);
	sectionWithStar->init(UserRank::MAX_GRADE);
	start("enter", enter(integral));
}

Routine RankIntegralResult::enter(std::int64_t integral) {
	co_await seconds(0.3); // the badge comes in
	integralLabel->setText((integral >= 1 ? "+" : "") + std::to_string(integral));
	integralLabel->color = integral >= 1 ? ColorUtils::labelGreen : ColorUtils::labelRed;
	integralLabel->setActive(true);
	co_await nextFrame();
	blackCoverObj->setActive(false);
}

Routine RankIntegralResult::afterStarAnimationFinish() {
	co_await seconds(0.5);
	const std::vector<Ref<Widget>> fading{integralLabel, sectionWithStar->get<Sprite>(), ground};
	co_await disappear(fading, blackCoverObj);
}
