#include "game/screens/devilTrain/DevilTrainCardCell.h"

#include "game/screens/devilTrain/DevilTrainView.h"
#include "game/screens/devilTrain/TiwuRewardView.h"

void DevilTrainCardCell::onCreate() {
	leftTime->ended.add({this, &DevilTrainCardCell::_initStatusSpriteAndLeftSecond});
}

void DevilTrainCardCell::initMyView(const UserDevilTrain& run) {
	userDevilTrain = run;
	footballer->_initCell(run.userFootballerId, run.footballerId);
	_initStatusSpriteAndLeftSecond();
}

void DevilTrainCardCell::_initStatusSpriteAndLeftSecond() {
	const bool meditates = userDevilTrain.isTiwuing(), isDone = userDevilTrain.isCanReceive();
	status->setSprite(meditates ? "tiwuing" : isDone ? "finished" : "doing");
	redPoint->setActive(isDone);
	leftTime->setActive(meditates);
	if (meditates) leftTime->countTo(engine::DateTime::parse(userDevilTrain.tiwuEndTimeString));
}

void DevilTrainCardCell::clickTrainningCard() {
	if (userDevilTrain.isCanReceive())
		start("receive", TiwuRewardView::receive(userDevilTrain.id, refreshHandler));
	else
		DevilTrainView::open(userDevilTrain);
}
