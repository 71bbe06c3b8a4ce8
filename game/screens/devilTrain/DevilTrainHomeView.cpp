#include "game/screens/devilTrain/DevilTrainHomeView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/FootballerPicker.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/growth/UserDevilTrainDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/rules/DevilTraining.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/devilTrain/DevilTrainCardCell.h"
#include "game/screens/devilTrain/DevilTrainView.h"

namespace {

std::int32_t _getLeftTimes() {
	const auto data = DaoManager::gameDataDao->getGameData();
	return data ? DevilTraining::runsLeft(currentPlayer(), *data) : 0;
}

} // namespace

void DevilTrainHomeView::_initMyView() {
	leftCards->setText(std::to_string(_getLeftTimes()));
	_showCurrentTrainFootballers();
}

void DevilTrainHomeView::_showCurrentTrainFootballers() {
	resetGrid(*cards);
	const auto runs = DaoManager::userDevilTrainDao->listAll();
	emptyNote->setActive(runs.empty());
	for (const UserDevilTrain& run : runs) {
		auto& cell = Layout::create<DevilTrainCardCell>("Prefabs/devilTrainCard", &cards->node());
		cell.initMyView(run);
		cell.refreshHandler = {this, &DevilTrainHomeView::_initMyView};
	}
	cards->arrange();
	cards->node().getAbove<ScrollView>()->restrict(true);
}

void DevilTrainHomeView::_selectPosition(const std::string& position) {
	MainController& main = MainController::instance();
	if (_getLeftTimes() <= 0) return main.showToastMessage(interfaceText("devil.leftTimesUp"));
	auto footballers = DaoManager::userFootballerDao->queryUserFootballers4DevilTrain(position);
	if (footballers.empty()) return main.showToastMessage(interfaceText("devil.noCard"));
	if (auto* picker = main.popViewAs<FootballerPicker>(VHConstanString::VIEW_SELECT_FOOTBALLER_4_DEVIL_TRAIN)) {
		picker->footballersWithPosition = std::move(footballers);
		picker->selectHander.add({this, "select", [this](std::int64_t id) { start("select", _selectFootballer(id)); }});
	}
}

Routine DevilTrainHomeView::_selectFootballer(std::int64_t id) {
	Answer<VhDataChangeResponse> selected(Net::URL_SELECT_4_DEVIL_TRAIN, {{"userFootballerId", std::to_string(id)}});
	co_await selected;
	if (!selected->success) co_return;
	const auto& added = selected->data->add;
	if (added && added->userDevilTrains) DevilTrainView::open(added->userDevilTrains->front());
}
