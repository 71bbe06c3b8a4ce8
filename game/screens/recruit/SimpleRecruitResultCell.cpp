#include "game/screens/recruit/SimpleRecruitResultCell.h"

#include "game/app/display/ColorUtils.h"
#include "game/app/display/QualityUtil.h"
#include "game/data/squad/FootballerCard.h"

void SimpleRecruitResultCell::show(const FootballerCard& footballerCard) {
	light->color = ColorUtils::loadTeamFormationColor(footballerCard.qualityType);
	light->setAlpha(float(QualityUtil::getQualityLevel(footballerCard.qualityType)) / 6);
	card->show(footballerCard, 1, 0);
	nameLabel->setText(footballerCard.localizedName());
	qualitySprite->setSprite("quality_small_" + footballerCard.qualityType);
}

void SimpleRecruitResultCell::deal(float delay) {
	node().setScale({0, 0, 1});
	auto& growing = engine::ScaleTween::begin(node(), 0.25f, {1, 1, 1});
	growing.delay = delay;
	growing.ease = engine::Tween::Ease::Back;
}
