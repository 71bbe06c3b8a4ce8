#include "game/screens/social/FriendRequestView.h"

#include "game/app/MainController.h"
#include "game/net/Net.h"

namespace {

FormFields formOf(const BaseFriendCell& cell) {
	return {{"id", std::to_string(cell.record().id)}};
}

} // namespace

void FriendRequestView::initView() {
	BaseFriendView::initView();
	start("list", refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_REQUEST_LIST)));
}

Routine FriendRequestView::refreshView(Answer<ListFriendResponse> answer, const char* doneKey) {
	co_await answer;
	if (!answer->success) co_return;
	if (doneKey) MainController::instance().showToastMessage(interfaceText(doneKey));
	friends = answer->data.friends;
	showCounts(answer->data, friends.empty());
	list->fill<FriendRequestCell>(
		"Prefabs/friendRequestCell", friends, [this](FriendRequestCell& cell, const Friend&, int index) {
			cell.selectHandler = {this, &FriendRequestView::selectHandler};
			cell.agreeHandler = {this, &FriendRequestView::agreeHandler};
			cell.ignoreHandler = {this, &FriendRequestView::ignoreHandler};
			cell.init(friends[std::size_t(index)]);
		});
}

void FriendRequestView::agreeHandler(BaseFriendCell& cell) {
	selectHandler(cell);
	start(refreshView({Net::URL_FRIEND_REQUEST_AGREE, formOf(cell)}, "friend.add.friend.sended"));
}

void FriendRequestView::ignoreHandler(BaseFriendCell& cell) {
	selectHandler(cell);
	start(refreshView({Net::URL_FRIEND_REQUEST_IGNORE, formOf(cell)}, "friend.already.ignore"));
}

void FriendRequestView::clickAgree() {
	start(refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_REQUEST_MULTI_AGREE), "friend.add.friend.sended"));
}

void FriendRequestView::clickIgnore() {
	start(refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_REQUEST_MULTI_IGNORE), "friend.already.ignore.all"));
}
