#include "game/screens/lab/ExperimentResultView.h"

#include "game/data/SceneParameters.h"
#include "game/data/squad/FootballerCardDao.h"

void ExperimentResultView::onStart() {
	const auto card = DaoManager::footballerCardDao->getById(SceneParameters::EXPERIMENT_FOOTBALLER_ID);
	portrait->setActive(card.has_value());
	if (!card) return;
	qualityRenderer->setSprite("bg_" + card->qualityType);
	portrait->show(*card);
}
