#include "game/screens/social/FriendMessageView.h"

#include "game/app/MainController.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/data/player/VipConfigDao.h"
#include "game/net/Net.h"

void FriendMessageCell::init(const FriendMessage& message, int index) {
	messageId = message.id;
	teamName->setText(message.teamName);
	background->setActive(index % 2 == 1);
}

void FriendMessageView::initView() {
	BaseFriendView::initView();
	start("list", refreshView(Answer<ListFriendMessageResponse>(Net::URL_FRIEND_MESSAGE_LIST)));
}

Routine FriendMessageView::refreshView(Answer<ListFriendMessageResponse> answer) {
	co_await answer;
	if (!answer->success) co_return offerRetry();
	MainController::instance().showToastMessage(answer->message);
	showCounts(answer->data, answer->data.messages.empty());
	list->fill<FriendMessageCell>(
		"Prefabs/friendMessageCell", answer->data.messages, &FriendMessageCell::init, [this](FriendMessageCell& cell) {
			cell.thanksHandler = {this, &FriendMessageView::thanksHandler};
		});
}

void FriendMessageView::thanksHandler(std::int64_t id) {
	start(refreshView({Net::URL_FRIEND_THANKS, {{"id", std::to_string(id)}}}));
}

void FriendMessageView::clickThanks() {
	if (currentAllowances().friendsMultiThanks)
		return start(refreshView(Answer<ListFriendMessageResponse>(Net::URL_FRIEND_MULTI_THANKS)));
	MainController& main = MainController::instance();
	const auto needed = DaoManager::vipConfigDao->limitByFriendsMultiThanks();
	main.showConfirm(interfaceText("friend.recharge.notice", needed.value_or(VipConfig()).level),
		{&main, &MainController::gotoRecharge});
}
