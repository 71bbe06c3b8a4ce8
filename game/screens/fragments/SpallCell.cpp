#include "game/screens/fragments/SpallCell.h"

#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserSpall.h"

void SpallCell::show(const UserSpall& spall, bool selected) {
	footballerId = spall.footballerId;
	countLabel->setText(std::to_string(spall.count));
	selectedSprite->setActive(selected);
	if (const auto card = DaoManager::footballerCardDao->getById(footballerId)) {
		head->show(card->id, card->qualityType);
		nameLabel->setText(card->localizedName());
	}
}
