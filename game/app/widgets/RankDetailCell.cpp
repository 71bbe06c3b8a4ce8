#include "game/app/widgets/RankDetailCell.h"

#include "game/data/squad/FootballerCardDao.h"

void RankDetailCell::init(const UserFootballer& footballer) {
	userFootballer = footballer;
	const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
	if (!card) return;
	head->show(card->id, card->qualityType, FootballerHead::shirtOf(footballer));
	const std::string name = card->localizedName();
	nameLabel->setText(name.substr(name.rfind(' ') + 1)); // there is room for the family name only
	stars->show(card->maxEvolve, footballer.evolveTimes);
}
