#include "game/screens/social/BaseFriendView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/HomeScreen.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/TeamLevelDao.h"

namespace {

constexpr const char* screens[] = {
	VHConstanString::VIEW_FRIEND, VHConstanString::VIEW_FRIEND_REQUEST, VHConstanString::VIEW_FRIEND_MESSAGE};

} // namespace

void BaseFriendView::onStart() {
	tabs->choose(tab);
	tabs->change.add({this, &BaseFriendView::switchTo});
	initView();
}

void BaseFriendView::initView() {
	requestTip->init(0);
	messageTip->init(0);
	countLabel->setText("");
	retry->setActive(false);
	userIdLabel->setText(interfaceText("friend.ownId", currentPlayer().id));
}

void BaseFriendView::showCounts(int friendCount, int requestCount, int messageCount) {
	const auto level = DaoManager::teamLevelDao->getByLevel(currentPlayer().level);
	countLabel->setText(std::to_string(friendCount) + "/" + (level ? std::to_string(level->friendLimit) : "-"));
	requestTip->init(requestCount);
	messageTip->init(messageCount);
}

void BaseFriendView::offerRetry() {
	retry->setActive(countLabel->text().empty());
}

void BaseFriendView::select(const Friend& one) {
	const std::int64_t id = one.id; // `one` may be in the list
	for (Friend& other : friends) other.selected = other.id == id;
	list->refreshCells();
}

// The home screen refreshes itself when the last of them closes.
void BaseFriendView::switchTo(int other) {
	MainController& main = MainController::instance();
	if (!main.mayOpen(screens[other])) return tabs->choose(tab);
	_clickClose();
	BaseView* below = main.currentView();
	const bool isHome = main.currentViewAs<HomeScreen>() != nullptr;
	main.popView(screens[other], isHome ? CloseViewHandler(below, &BaseView::refreshAfterReload) : CloseViewHandler());
}
