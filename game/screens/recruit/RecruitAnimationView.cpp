#include "game/screens/recruit/RecruitAnimationView.h"

#include "game/app/display/ColorUtils.h"
#include "game/app/display/QualityUtil.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/squad/FootballerCardDao.h"

#include <algorithm>

namespace {

constexpr int ballTrack = 1, lightTrack = 2;
constexpr float firstBeat = 1, beat = 0.2f; // when the balls swell, in both clips

Color colorOf(int qualityLevel) {
	return ColorUtils::loadTeamFormationColor(QualityUtil::ofLevel(qualityLevel));
}

int bestQualityLevel() {
	int best = 1;
	for (const std::int64_t id : SceneParameters::RECRUIT_RESULT)
		if (const auto card = DaoManager::footballerCardDao->getById(id))
			best = std::max(best, QualityUtil::getQualityLevel(card->qualityType));
	return best;
}

} // namespace

void RecruitAnimationView::onStart() {
	shilianchou = SceneParameters::RECRUIT_RESULT.size() > 1;
	for (const auto& figure : {skeletonAnimation, skeletonAnimation2})
		figure->end.add({this, &RecruitAnimationView::animationEnd});
	if (autoAnimation) showAnimation();
}

void RecruitAnimationView::showAnimation() {
	if (std::exchange(clickedAnimation, true)) return;
	fingerAnimationObj->setActive(false);
	bgSprite2->setActive(true);
	rewardPlusTenSprite->setActive(shilianchou);
	MusicManager::Instance().playRecruitSound();
	skeletonAnimation->queue(ballTrack, shilianchou ? "shilianchou_1_2_1" : "yichou_1_2_1", false);
	start("hint", raiseColor());
}

// With every beat the balls take the colour of the next quality, until it is that of the best footballer.
Routine RecruitAnimationView::raiseColor() {
	const int best = bestQualityLevel();
	skeletonAnimation->color = colorOf(1);
	co_await seconds(firstBeat);
	for (int level = 2; level <= best; ++level) {
		skeletonAnimation->color = colorOf(level);
		co_await seconds(beat);
	}
}

void RecruitAnimationView::animationEnd(engine::Figure& figure, int track) {
	if (&figure == skeletonAnimation.get() && track == ballTrack) {
		skeletonAnimation2->color = colorOf(bestQualityLevel());
		skeletonAnimation2->queue(lightTrack, shilianchou ? "shilianchou_1_3_1" : "yichou_1_3_1", false);
		rewardPlusTenSprite->setActive(false);
		for (Widget* before : std::initializer_list<Widget*>{bgSprite1.get(), bgSprite2.get(), skeletonAnimation.get()})
			before->setActive(false);
	} else if (&figure == skeletonAnimation2.get() && track == lightTrack) {
		_clickClose();
	}
}
