#include "game/app/widgets/CardPortrait.h"

#include "game/app/display/KapaiUtil.h"
#include "game/data/squad/UserFootballerWithCard.h"

void CardPortrait::show(const UserFootballerWithCard& footballer) {
	kapaiBgSprite->setSprite("kapai_bg_" + footballer.qualityType);
	kapaiSprite->setSprite(KapaiUtil::loadBigKapai(footballer.footballerCardId));
	positionSprite->setSprite("position_" + footballer.position);
	positionLabel->setText(footballer.position);
	qualitySprite->setSprite("quality_" + footballer.qualityType);
	nameLabel->setText(footballer.localizedName());
	levelLabel->setText(std::to_string(footballer.level));
}
