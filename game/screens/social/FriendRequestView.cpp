#include "game/screens/social/FriendRequestView.h"

#include "game/app/MainController.h"
#include "game/net/Net.h"

namespace {

FormFields formOf(const Friend& one) {
	return {{"id", std::to_string(one.id)}};
}

} // namespace

void FriendRequestView::initView() {
	BaseFriendView::initView();
	start("list", refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_REQUEST_LIST)));
}

Routine FriendRequestView::refreshView(Answer<ListFriendResponse> answer, const char* doneKey) {
	co_await answer;
	if (!answer->success) co_return offerRetry();
	if (doneKey) MainController::instance().showToastMessage(interfaceText(doneKey));
	friends = answer->data.friends;
	showCounts(answer->data, friends.empty());
	list->fill<FriendRequestCell>(
		"Prefabs/friendRequestCell", std::ref(friends), &FriendRequestCell::init, [this](FriendRequestCell& cell) {
			cell.selectHandler = {this, &FriendRequestView::select};
			cell.agreeHandler = {this, &FriendRequestView::agreeHandler};
			cell.ignoreHandler = {this, &FriendRequestView::ignoreHandler};
		});
	if (doneKey) engine::Touch::current().expectScreen(); // each button may be for another club now
}

void FriendRequestView::agreeHandler(const Friend& one) {
	start(refreshView({Net::URL_FRIEND_REQUEST_AGREE, formOf(one)}, "friend.add.friend.sended"));
	select(one);
}

void FriendRequestView::ignoreHandler(const Friend& one) {
	start(refreshView({Net::URL_FRIEND_REQUEST_IGNORE, formOf(one)}, "friend.already.ignore"));
	select(one);
}

void FriendRequestView::clickAgree() {
	start(refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_REQUEST_MULTI_AGREE), "friend.add.friend.sended"));
}

void FriendRequestView::clickIgnore() {
	start(refreshView(Answer<ListFriendResponse>(Net::URL_FRIEND_REQUEST_MULTI_IGNORE), "friend.already.ignore.all"));
}
