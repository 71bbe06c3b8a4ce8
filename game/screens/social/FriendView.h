#pragma once

#include "game/net/Answer.h"
#include "game/net/responses/Social.h"
#include "game/screens/social/BaseFriendCell.h"
#include "game/screens/social/BaseFriendView.h"

// A friend, who can be praised once a day, looked at and removed.
class FriendCell : public BaseFriendCell {
public:
	Handler<const Friend&> detailHandler, praiseHandler, deleteHandler;

	void init(const Friend& other) override;

private:
	BIND(FriendCell, praiseButton)
	HANDLERS(FriendCell, clickDetail, clickPraise, clickDelete)

	void clickDetail() { detailHandler(data); }
	void clickPraise() { praiseHandler(data); }
	void clickDelete() { deleteHandler(data); }

	Ref<Button> praiseButton;
};

// The player's friends, and a way to ask somebody by their number.
class FriendView : public BaseFriendView {
protected:
	void initView() override;
	void answerBackKey() override { searchPanel->isActive() ? clickCancel() : _clickClose(); }

private:
	BIND(FriendView, searchPanel, searchInput)
	HANDLERS(FriendView, clickPraise, clickSearch, clickRequest, clickCancel)

	Routine refreshView(Answer<ListFriendResponse> answer);
	void detailHandler(const Friend& one);
	Routine praiseHandler(Friend one);
	void deleteHandler(const Friend& one);
	void clickPraise();
	void clickSearch();
	Routine clickRequest();
	void clickCancel() { searchPanel->setActive(false); }

	Ref<Node> searchPanel;
	Ref<TextInput> searchInput;
};
