#include "game/screens/growth/FootballerListController.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/FootballerDetailScreen.h"
#include "game/data/SceneParameters.h"
#include "game/data/database/DaoManager.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/FootballerCardDao.h"
#include "game/data/squad/FootballerSkillDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/screens/growth/LockFootballer.h"

#include <algorithm>

void FootballerListController::onStart() {
	table->initCellHandler = [this](int index) { return createCell(index); };
	table->refreshCellHandler = [this](int index, Node& cell) { refreshCell(index, cell); };
	table->spreadColumns(0);
	initView();
}

void FootballerListController::initView() {
	currentUserFootballer = nullptr;
	footballers = DaoManager::userFootballerDao->query4List();
	cardsAmountLabel->setText(std::to_string(footballers.size()) + "/" + std::to_string(currentPlayer().packageSize));
	table->refreshTable(int(footballers.size()));
}

Node* FootballerListController::createCell(int index) {
	auto& cell = Layout::create<FootballerItemPrefab>("Prefabs/cardListItem", &table->node());
	Widget& ground = *cell.get<Widget>();
	ground.setSize({float(table->cellWidth), ground.height()});
	cell.selectEvent.add({this, &FootballerListController::selectItem});
	cell.clickLockEvent.add({this, "lock",
		[this](FootballerItemPrefab& item, bool lockStatus) { start(lock(item.userFootballer->id, lockStatus)); }});
	cell.showDetailEvent.add({this, &FootballerListController::showDetail});
	cell.clickEquipmentEvent.add({this, &FootballerListController::gotoEquipment});
	cell.clickUpdateEvent.add({this, &FootballerListController::gotoUpdate});
	cell.clickAwakeEvent.add({this, &FootballerListController::gotoAwake});
	cell.clickTrainEvent.add({this, &FootballerListController::gotoTrain});
	refreshCell(index, cell.node());
	return &cell.node();
}

void FootballerListController::refreshCell(int index, Node& cell) {
	UserFootballer4List& row = footballers[std::size_t(index)];
	if (!row.footballerCard) {
		FootballerCard card = DaoManager::footballerCardDao->getById(row.footballerCardId).value_or(FootballerCard());
		card.skillOne = DaoManager::footballerSkillDao->getSkillById(card.skillOneId);
		card.skillTwo = DaoManager::footballerSkillDao->getSkillById(card.skillTwoId);
		row.footballerCard = card;
	}
	auto& item = *cell.get<FootballerItemPrefab>();
	item.userFootballer = &row;
	item.initCell();
}

void FootballerListController::redrawCells() {
	for (FootballerItemPrefab* cell : table->cellsInSight<FootballerItemPrefab>()) cell->initCell();
}

void FootballerListController::selectItem(FootballerItemPrefab& cell) {
	if (currentUserFootballer) currentUserFootballer->selected = false;
	currentUserFootballer = cell.userFootballer;
	currentUserFootballer->selected = true;
	redrawCells();
}

Routine FootballerListController::lock(std::int64_t id, bool lockStatus) {
	const auto locked = askToLock(id, lockStatus);
	co_await locked;
	// The cell that was touched may show somebody else by now.
	const auto row = std::ranges::find(footballers, id, &UserFootballer4List::id);
	if (!locked->success || row == footballers.end()) co_return;
	row->lockStatus = lockStatus;
	redrawCells();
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

// Who leaves the selling screen finds this list again, without those he has sold.
void FootballerListController::gotoSell() {
	MainController& main = MainController::instance();
	_clickClose();
	main.popView(VHConstanString::VIEW_SELL_FOOTBALLER,
		{&main, "footballerList", [&main] { main.popView(VHConstanString::VIEW_FOOTBALLER_LIST); }});
}
