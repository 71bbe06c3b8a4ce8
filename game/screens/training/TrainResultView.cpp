#include "game/screens/training/TrainResultView.h"

#include "game/data/SceneParameters.h"
#include "game/data/growth/TrainEventDao.h"

void TrainResultView::initView(std::int32_t points) {
	const auto event = DaoManager::trainEventDao->getById(SceneParameters::TRAIN_EVENT_ID);
	if (!event) return;
	chahuaSprite->setSprite(event->image);
	desc1Label->setText(event->localizedDesc2());
	desc3Label->setText(event->getTrainType());
	// There is no difference if he was reloaded with the points between a lost answer and the second press.
	desc4Label->setText("+" + std::to_string(points > 0 ? points : event->addPoint));
}
