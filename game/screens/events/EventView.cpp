#include "game/screens/events/EventView.h"

#include "game/app/MainController.h"
#include "game/app/services/TriggeredEvent.h"
#include "game/data/event/UserEventDao.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"
#include "game/screens/events/EventDetailView.h"

#include <algorithm>

void EventView::initView() {
	refreshBadge();
	start("refreshView", refreshView());
}

Routine EventView::refreshView() {
	cells.clear();
	currentCell = nullptr;
	table->node().destroyChildren();
	contentView->destroyChildren();
	co_await nextFrame();
	const auto events = DaoManager::userEventDao->listAll();
	noteEventsSeen();
	emptyObject->setActive(events.empty());
	for (const UserEvent& event : events) {
		auto& cell = Layout::create<EventCell>("Prefabs/eventCell", &table->node());
		cell.userEvent = event;
		cell.clickHandler.add({this, &EventView::clickEvent});
		cell.refreshHandler.add({this, &EventView::initView});
		cells.push_back(&cell);
	}
	table->arrange();
	const auto chosen = std::ranges::find(cells, currentEvent, [](const auto& cell) { return cell->userEvent.id; });
	if (!cells.empty()) clickEvent(chosen == cells.end() ? *cells.front() : **chosen);
	ScrollView& list = *table->node().getAbove<ScrollView>();
	chosen == cells.end() ? list.resetPosition() : list.restrict(true);
}

void EventView::clickEvent(EventCell& cell) {
	for (const auto& other : cells) other->changeSelected(other.get() == &cell);
	currentCell = &cell;
	currentEvent = cell.userEvent.id;
	start("doRefreshContent", doRefreshContent());
}

Routine EventView::doRefreshContent() {
	contentView->destroyChildren();
	co_await nextFrame();
	if (!currentCell) co_return;
	const UserEvent& event = currentCell->userEvent;
	auto& page = Layout::create<EventDetailView>("Prefabs/event" + event.type, contentView.get());
	page.eventView = this;
	page.userEvent = event;
}

Handler<> EventView::settling(const UserEvent& event, const std::string& thanks) {
	return {this, "settle", [this, event, thanks] { settle(Net::URL_EVENT_FINISH, event, thanks); }};
}

Routine EventView::askToSettle(std::string url, std::int64_t userEventId, std::string thanks, std::int64_t rewardId) {
	Answer<VhDataChangeResponse> settled(url, {{"userEventId", std::to_string(userEventId)}});
	co_await settled;
	if (!settled->success) co_return;
	MainController& main = MainController::instance();
	if (!thanks.empty()) main.showToastMessage(interfaceText(thanks));
	if (rewardId != 0) main.showRewardAnimation(rewardId, 0);
	initView();
}
