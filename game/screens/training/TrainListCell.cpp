#include "game/screens/training/TrainListCell.h"

#include "game/app/display/ShirtName.h"
#include "game/data/rules/Training.h"

void TrainListCell::initCell(const UserFootballer& footballer) {
	userFootballer = footballer;
	const FootballerCard& card = *footballer.footballerCard;
	face->show(card, footballer.level, footballer.evolveTimes);
	qualitySprite->setSprite("quality_small_" + card.qualityType);
	nameLabel->setText(shirtName(card.localizedName()));
	usedPotentialLabel->setText(interfaceText("train.used.trainPoint") + std::to_string(footballer.currentTrainPoint));
	remainPotentialLabel->setText(
		interfaceText("train.remain.trainPoint") + std::to_string(potentialLeft(footballer, card)));
}
