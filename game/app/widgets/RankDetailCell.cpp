#include "game/app/widgets/RankDetailCell.h"

#include "game/data/squad/FootballerCardDao.h"

void RankDetailCell::init(const UserFootballer& footballer) {
	userFootballer = footballer;
	if (const auto card = DaoManager::footballerCardDao->getById(footballer.footballerCardId))
		this->footballer->show(card->localizedName(), card->id, card->qualityType, footballer.evolveTimes,
			card->maxEvolve, FootballerHead::shirtOf(footballer));
}
