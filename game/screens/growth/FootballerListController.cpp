#include "game/screens/growth/FootballerListController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/data/SceneParameters.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/screens/growth/LockFootballer.h"

#include <algorithm>

// Done when his row comes into view, so that cards and skills out of sight aren't read.
static void attachCard(UserFootballer4List& footballer) {
	FootballerCard card =
		DaoManager::footballerCardDao->getById(footballer.footballerCardId).value_or(FootballerCard());
	card.skillOne = DaoManager::footballerSkillDao->getSkillById(card.skillOneId);
	card.skillTwo = DaoManager::footballerSkillDao->getSkillById(card.skillTwoId);
	footballer.footballerCard = card;
}

void FootballerListController::onStart() {
	table->spreadColumns(0);
	table->cashScroll = true; // brings the player back to whomever they have just developed
	initView();
}

void FootballerListController::initView() {
	footballers = DaoManager::userFootballerDao->query4List();
	cardsAmountLabel->setText(std::to_string(footballers.size()) + "/" + std::to_string(currentPlayer().packageSize));
	table->fill<FootballerItemPrefab>(
		"Prefabs/cardListItem", std::ref(footballers),
		[](FootballerItemPrefab& cell, UserFootballer4List& footballer) {
			if (!footballer.footballerCard) attachCard(footballer);
			cell.show(footballer);
		},
		[this](FootballerItemPrefab& cell) { connect(cell); });
}

void FootballerListController::connect(FootballerItemPrefab& cell) {
	Widget& ground = *cell.get<Widget>();
	ground.setSize({float(table->cellWidth), ground.height()});
	cell.selectEvent.add({this, &FootballerListController::selectItem});
	cell.clickLockEvent.add({this, &FootballerListController::lock});
	cell.showDetailEvent.add({this, &FootballerListController::showDetail});
	cell.clickEquipmentEvent.add({this, &FootballerListController::gotoEquipment});
	cell.clickUpdateEvent.add({this, &FootballerListController::gotoUpdate});
	cell.clickAwakeEvent.add({this, &FootballerListController::gotoAwake});
	cell.clickTrainEvent.add({this, &FootballerListController::gotoTrain});
}

void FootballerListController::selectItem(std::int64_t id) {
	for (UserFootballer4List& footballer : footballers) footballer.selected = footballer.id == id;
	table->refreshCells();
}

Routine FootballerListController::lock(std::int64_t id, bool lockStatus) {
	const auto locked = askToLock(id, lockStatus);
	co_await locked;
	// The cell that was touched may show somebody else by now.
	const auto row = std::ranges::find(footballers, id, &UserFootballer4List::id);
	if (!locked->success || row == footballers.end()) co_return;
	row->lockStatus = lockStatus;
	table->refreshCells();
}

void FootballerListController::showDetail(std::int64_t id) {
	MainController& main = MainController::instance();
	if (auto* detail = main.popViewAs<FootballerDetailScreen>(
			VHConstanString::VIEW_CHARACTOR_DETAIL, {this, &FootballerListController::initView}))
		detail->preInit(id, 0, true, true);
}

bool FootballerListController::openFor(const std::string& viewName, std::int64_t& parameter, std::int64_t id) {
	parameter = id;
	return MainController::instance().popView(viewName, {this, &FootballerListController::initView});
}

void FootballerListController::gotoEquipment(std::int64_t id) {
	openFor(VHConstanString::VIEW_EQUIPMENT, SceneParameters::EQUIPMENT_FOOTBALLER_ID, id);
}

void FootballerListController::gotoUpdate(std::int64_t id) {
	openFor(VHConstanString::VIEW_UPDATE, SceneParameters::UPDATE_FOOTBALLER_ID, id);
}

void FootballerListController::gotoAwake(std::int64_t id) {
	openFor(VHConstanString::VIEW_AWAKE, SceneParameters::AWAKE_FOOTBALLER_ID, id);
}

void FootballerListController::gotoTrain(std::int64_t id) {
	openFor(VHConstanString::VIEW_TRAIN_FOOTBALLER, SceneParameters::TRAIN_FOOTBALLER_ID, id);
}

// Closing the selling screen opens this list again, without those who were sold.
void FootballerListController::gotoSell() {
	MainController& main = MainController::instance();
	_clickClose();
	main.popView(VHConstanString::VIEW_SELL_FOOTBALLER,
		{&main, "footballerList", [&main] { main.popView(VHConstanString::VIEW_FOOTBALLER_LIST); }});
}
