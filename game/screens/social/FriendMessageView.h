#pragma once

#include "game/net/Answer.h"
#include "game/net/responses/Social.h"
#include "game/screens/social/BaseFriendView.h"

// A friend's praise, which the player can say thanks for.
class FriendMessageCell : public Component {
public:
	Handler<std::int64_t> thanksHandler; // gets the message's id

	void init(const FriendMessage& message, int index);

private:
	BIND(FriendMessageCell, teamName, background)
	HANDLERS(FriendMessageCell, clickThanks)

	void clickThanks() { thanksHandler(messageId); }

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
	void thanksHandler(std::int64_t id);
	void clickThanks();
};
