#include "game/screens/growth/TrainController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"

void TrainController::onStart() {
	scrollView->dragEnd.add({this, &TrainController::refreshPageButtons});
	refreshPageButtons();
}

void TrainController::clickUpdate() {
	SceneParameters::UPDATE_FOOTBALLER_ID = 0;
	MainController::instance().popView(VHConstanString::VIEW_UPDATE);
}

void TrainController::clickAwake() {
	SceneParameters::AWAKE_FOOTBALLER_ID = 0;
	MainController::instance().popView(VHConstanString::VIEW_AWAKE);
}

void TrainController::clickTrain() {
	MainController::instance().gotoView(VHConstanString::VIEW_TRAIN_LIST, VHConstanString::VIEW_TRAIN);
}

void TrainController::clickRoll() {
	MainController::instance().gotoView(VHConstanString::VIEW_ROLL);
}

int TrainController::firstCard() const {
	return engine::roundNearest(-scrollView->node().position().x / table->cellWidth);
}

void TrainController::refreshPageButtons() {
	const int first = firstCard();
	preButton->setUsable(first > 0);
	nextButton->setUsable(first <= 0 || first + cellCountOneScreen < int(table->node().childCount()) - 1);
}

void TrainController::clickPrePage() {
	preButton->setUsable(false);
	scrollBy(-1);
}

void TrainController::clickNextPage() {
	nextButton->setUsable(false);
	scrollBy(1);
}

void TrainController::scrollBy(int deltaIndex) {
	const int first = firstCard();
	if (deltaIndex < 0 ? first <= 0 : first >= int(table->node().childCount()) - 1) return;
	Vec3 place = scrollView->node().position();
	place.x = -table->cellWidth * float(first + deltaIndex);
	scrollView->springTo(place, 8, {this, &TrainController::refreshPageButtons});
}
