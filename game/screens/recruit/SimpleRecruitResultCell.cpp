#include "game/screens/recruit/SimpleRecruitResultCell.h"

#include "game/data/squad/FootballerCard.h"

void SimpleRecruitResultCell::show(const FootballerCard& footballerCard) {
	card->show(footballerCard, 1, 0);
	nameLabel->setText(footballerCard.localizedName());
	qualitySprite->setSprite("quality_small_" + footballerCard.qualityType);
}
