#include "game/screens/devilTrain/UserFootballerSmallInfoCell.h"

#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"

void UserFootballerSmallInfoCell::_initCell(std::int64_t userFootballerId, std::int64_t footballerId) {
	const auto card = DaoManager::footballerCardDao->getById(footballerId);
	if (!card) return;
	const auto owned = DaoManager::userFootballerDao->getUserFootballerWithCardById(userFootballerId);
	face->show(*card, owned ? owned->level : 1, owned ? owned->evolveTimes : 0);
	qualitySprite->setSprite("quality_small_" + card->qualityType);
	nameLabel->setText(card->localizedName());
}
