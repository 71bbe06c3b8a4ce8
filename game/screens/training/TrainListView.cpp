#include "game/screens/training/TrainListView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/data/SceneParameters.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/screens/training/TrainListCell.h"

void TrainListView::onStart() {
	footballers = DaoManager::userFootballerDao->listCanTrain();
	emptyMessage->setActive(footballers.empty());
	table->spreadColumns();
	table->fill<TrainListCell>(
		"Prefabs/trainListCell", footballers, [this](TrainListCell& cell, const UserFootballer&, int item) {
			UserFootballer& footballer = footballers[std::size_t(item)];
			if (!footballer.footballerCard)
				footballer.footballerCard = DaoManager::footballerCardDao->getById(footballer.footballerCardId);
			if (cell.selectHandler.empty()) cell.selectHandler.add({this, &TrainListView::selectFootballer});
			cell.initCell(footballer);
		});
}

void TrainListView::selectFootballer(const UserFootballer& footballer) {
	SceneParameters::TRAIN_FOOTBALLER_ID = footballer.id;
	if (!selectHandler.empty()) return selectHandler();
	MainController::instance().gotoView(VHConstanString::VIEW_TRAIN_FOOTBALLER, VHConstanString::VIEW_TRAIN);
}
