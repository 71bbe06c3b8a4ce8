#pragma once

#include "game/net/Answer.h"
#include "game/net/responses/Social.h"
#include "game/screens/social/BaseFriendView.h"

// A friend's praise, for which the player can thank.
class FriendMessageCell : public Component {
public:
	Handler<FriendMessageCell&> thanksHandler;

	void init(const FriendMessage& message);
	std::int64_t id() const { return messageId; }

private:
	BIND(FriendMessageCell, teamName, background)
	HANDLERS(FriendMessageCell, clickThanks)

	void clickThanks() { thanksHandler(*this); }

	std::int64_t messageId = 0;
	Ref<Label> teamName;
	Ref<Node> background; // of every other line
};

// Who has praised the player.
class FriendMessageView : public BaseFriendView {
protected:
	void initView() override;

private:
	HANDLERS(FriendMessageView, clickThanks)

	Routine refreshView(Answer<ListFriendMessageResponse> answer);
	void thanksHandler(FriendMessageCell& cell);
	void clickThanks();
};
