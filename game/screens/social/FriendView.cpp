#include "game/screens/social/FriendView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/OtherTeam.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/net/Net.h"

#include <algorithm>

void FriendCell::init(const Friend& other) {
	BaseFriendCell::init(other);
	praiseButton->setUsable(!other.praise);
}

void FriendView::initView() {
	BaseFriendView::initView();
	start("list", refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_LIST)));
}

Routine FriendView::refreshView(Answer<ListFriendResponse> answer) {
	co_await answer;
	if (!answer->success) co_return offerRetry();
	MainController::instance().showToastMessage(answer->message);
	friends = answer->data.friends;
	showCounts(answer->data, friends.empty());
	list->fill<FriendCell>("Prefabs/friendCell", std::ref(friends), &FriendCell::init, [this](FriendCell& cell) {
		cell.selectHandler = {this, &FriendView::select};
		cell.detailHandler = {this, &FriendView::detailHandler};
		cell.praiseHandler = {this, &FriendView::praiseHandler};
		cell.deleteHandler = {this, &FriendView::deleteHandler};
	});
	engine::Touch::current().expectScreen(); // each button may be for another friend now
}

void FriendView::detailHandler(const Friend& one) {
	const std::int64_t userId = one.friendId;
	select(one);
	if (auto* team = MainController::instance().popViewAs<OtherTeam>(VHConstanString::VIEW_RANK_DETAIL))
		team->preInit(userId);
}

// The others stay as they are until the list is asked for again.
Routine FriendView::praiseHandler(Friend one) {
	select(one);
	Answer<ListFriendResponse> praised(Net::URL_FRIEND_PRAISE, {{"id", std::to_string(one.id)}});
	co_await praised;
	if (!praised->success) co_return;
	MainController::instance().showToastMessage(praised->message);
	const auto listed = std::ranges::find(friends, one.id, &Friend::id);
	if (listed != friends.end()) listed->praise = true;
	list->refreshCells();
}

void FriendView::deleteHandler(const Friend& one) {
	start(refreshView({Net::URL_FRIEND_DELETE, {{"id", std::to_string(one.id)}}}));
	select(one);
}

void FriendView::clickPraise() {
	if (currentAllowances().friendsMultiPraise)
		return start(refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_MULTI_PRAISE)));
	MainController& main = MainController::instance();
	const auto needed = DaoManager::vipConfigDao->limitByFriendsMultiPraise();
	main.showConfirm(interfaceText("friend.recharge.notice", needed.value_or(VipConfig()).level),
		{&main, &MainController::gotoRecharge});
}

void FriendView::clickSearch() {
	searchInput->setText("");
	searchPanel->setActive(true);
}

Routine FriendView::clickRequest() {
	if (searchInput->text().empty()) co_return;
	Answer<VHResponse> asked(Net::URL_FRIEND_REQUEST_SEND, {{"requestId", searchInput->text()}});
	co_await asked;
	searchPanel->setActive(false);
	if (asked->success) MainController::instance().showToastMessage(interfaceText("friend.apply.sended"));
}
