#include "game/screens/growth/SelectFootballerBaseView.h"

#include "game/data/player/CurrentPlayer.h"
#include "game/data/squad/UserFootballerDao.h"

void SelectFootballerBaseView::onStart() {
	start("fill", fill());
}

// Waits a frame, so that the caller can hand over what the list needs.
Routine SelectFootballerBaseView::fill() {
	co_await nextFrame();
	table->spreadColumns();
	const auto footballers = getFootballers();
	emptyMessage->setActive(footballers.empty());
	table->fill<SelectUpdatePrefab>(
		cellLayout, footballers, &SelectUpdatePrefab::show, [this](SelectUpdatePrefab& cell) {
			cell.clickUpdateCardEvent.add({this, &SelectFootballerBaseView::selectFootballerHandler});
			customInitCell(cell);
		});
}

std::vector<UserFootballerWithCard> SelectFootballerBaseView::getFootballers() {
	return DaoManager::userFootballerDao->queryUpdateUserFootballers(currentPlayer().id);
}

void SelectFootballerBaseView::selectFootballerHandler(std::int64_t id) {
	selectHander(id);
	_clickClose();
}
