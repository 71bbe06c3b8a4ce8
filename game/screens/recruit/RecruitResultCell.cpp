#include "game/screens/recruit/RecruitResultCell.h"

#include "game/app/display/ColorUtils.h"
#include "game/app/display/KapaiUtil.h"
#include "game/app/display/QualityUtil.h"
#include "game/app/services/MusicManager.h"

namespace {

constexpr float turnTime = 0.15f; // in seconds, for each half

} // namespace

void RecruitResultCell::onStart() {
	back->color = burst->color = ColorUtils::loadTeamFormationColor(footballerCard.qualityType);
	nameLabel->setText(footballerCard.localizedName());
	qualitySprite->setSprite("quality_" + footballerCard.qualityType);
	qualityRenderer->setSprite("bg_" + footballerCard.qualityType);
	kapaiBgSprite->setSprite("kapai_bg_" + footballerCard.qualityType);
	positionSprite->setSprite("position_" + footballerCard.position);
	positionLabel->setText(footballerCard.position);
	kapaiSprite->setSprite(KapaiUtil::loadBigKapai(footballerCard.id));
}

void RecruitResultCell::turn(float delay) {
	if (front->isActive()) return;
	engine::ScaleTween::begin(back->node(), turnTime, {0, 1, 1}, {this, &RecruitResultCell::turned}).delay = delay;
}

void RecruitResultCell::lieOpen() {
	back->setActive(false);
	front->setActive(true);
}

void RecruitResultCell::turned() {
	lieOpen();
	front->setScale({0, 1, 1});
	engine::ScaleTween::begin(*front, turnTime, {1, 1, 1});
	const bool isGreat = QualityUtil::getQualityLevel(footballerCard.qualityType) >=
		QualityUtil::getQualityLevel(FootballerCard::QUALITY_PURPLE);
	burst->set(0, isGreat ? "turned_great" : "turned", false);
	MusicManager::Instance().playMusicEffect(isGreat ? "sound_great_find" : "sound_card");
}
