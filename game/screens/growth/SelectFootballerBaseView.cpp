#include "game/screens/growth/SelectFootballerBaseView.h"

#include "game/data/database/DaoManager.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"

void SelectFootballerBaseView::onStart() {
	table->initCellHandler = [this](int index) { return createCell(index); };
	table->refreshCellHandler = [this](int index, Node& cell) { refreshCell(index, cell); };
	start("fill", fill());
}

// One frame later, so that whoever opened the list has told it what it needs.
Routine SelectFootballerBaseView::fill() {
	co_await nextFrame();
	table->spreadColumns();
	footballers = getFootballers();
	emptyMessage->setActive(footballers.empty());
	table->refreshTable(int(footballers.size()));
}

std::vector<UserFootballerWithCard> SelectFootballerBaseView::getFootballers() {
	return DaoManager::userFootballerDao->queryUpdateUserFootballers(currentPlayer().id);
}

void SelectFootballerBaseView::selectFootballerHandler(std::int64_t id) {
	selectHander(id);
	_clickClose();
}

Node* SelectFootballerBaseView::createCell(int index) {
	auto& cell = Layout::create<SelectUpdatePrefab>(cellLayout, &table->node());
	cell.footballer = footballers[std::size_t(index)];
	cell.clickUpdateCardEvent.add({this, &SelectFootballerBaseView::selectFootballerHandler});
	customInitCell(cell, index);
	cell.initCell();
	return &cell.node();
}

void SelectFootballerBaseView::refreshCell(int index, Node& cell) {
	auto& card = *cell.get<SelectUpdatePrefab>();
	card.footballer = footballers[std::size_t(index)];
	card.initCell();
	customRefreshCell(card, index);
}
