#pragma once

#include "game/net/Answer.h"
#include "game/net/responses/Social.h"
#include "game/screens/social/BaseFriendCell.h"
#include "game/screens/social/BaseFriendView.h"

// Somebody who wants to be the player's friend.
class FriendRequestCell : public BaseFriendCell {
public:
	Handler<const Friend&> agreeHandler, ignoreHandler;

private:
	HANDLERS(FriendRequestCell, clickAgree, clickIgnore)

	void clickAgree() { agreeHandler(data); }
	void clickIgnore() { ignoreHandler(data); }
};

// Those who want to be friends: each can be accepted or declined, or all at once.
class FriendRequestView : public BaseFriendView {
protected:
	void initView() override;

private:
	HANDLERS(FriendRequestView, clickAgree, clickIgnore)

	Routine refreshView(Answer<ListFriendResponse> answer, const char* doneKey = nullptr); // `doneKey`: a toast
	void agreeHandler(const Friend& one);
	void ignoreHandler(const Friend& one);
	void clickAgree();
	void clickIgnore();
};
