#include "game/screens/recruit/RecruitAnimationView.h"

#include "game/app/display/ColorUtils.h"
#include "game/app/display/QualityUtil.h"
#include "game/app/services/MusicManager.h"
#include "game/data/SceneParameters.h"
#include "game/data/database/DaoManager.h"
#include "game/data/squad/FootballerCardDao.h"

namespace {

constexpr int ballTrack = 1, lightTrack = 2;

Color colorOfTheBest() {
	std::string best = FootballerCard::QUALITY_WHITE;
	for (const std::int64_t id : SceneParameters::RECRUIT_RESULT) {
		const auto card = DaoManager::footballerCardDao->getById(id);
		if (card && QualityUtil::getQualityLevel(card->qualityType) > QualityUtil::getQualityLevel(best))
			best = card->qualityType;
	}
	return ColorUtils::loadTeamFormationColor(best);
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
	const std::string clip = shilianchou ? "shilianchou_1_2_1" : "yichou_1_2_1";
	skeletonAnimation->queue(ballTrack, clip, false);
	engine::ColorTween::begin(skeletonAnimation->node(), skeletonAnimation->duration(clip), colorOfTheBest());
}

void RecruitAnimationView::animationEnd(engine::Figure& figure, int track) {
	if (&figure == skeletonAnimation.get() && track == ballTrack) {
		skeletonAnimation2->color = colorOfTheBest();
		skeletonAnimation2->queue(lightTrack, shilianchou ? "shilianchou_1_3_1" : "yichou_1_3_1", false);
		for (Widget* before : std::initializer_list<Widget*>{bgSprite1.get(), bgSprite2.get(), skeletonAnimation.get()})
			before->setActive(false);
	} else if (&figure == skeletonAnimation2.get() && track == lightTrack) {
		_clickClose();
	}
}
