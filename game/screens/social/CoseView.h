#pragma once

#include "game/app/BaseView.h"
#include "game/app/roles/ChatScreen.h"
#include "game/data/social/Cose.h"
#include "game/net/Veil.h"
#include "game/net/responses/Social.h"
#include "game/screens/social/CoseCell.h"

#include <cstdint>
#include <vector>

// The chat of all managers. It asks for new lines every ten seconds and keeps the last fifty.
class CoseView : public BaseView, public ChatScreen {
public:
	void autoRefreshView(const ListCoseResponse& response) override;

protected:
	void onStart() override;
	void answerBackKey() override { senderPanel->isActive() ? clickCancel() : _clickClose(); }

private:
	BIND(CoseView, table, container, contentInput, senderPanel, senderLabel)
	HANDLERS(CoseView, contentChange, clickSend, clickCancel, clickFriend, clickDetail)

	Routine poll();
	Routine loadData();
	Routine refreshView();
	void contentChange();
	void clickSend();
	Routine say(std::string content);
	void clickHandler(CoseCell& cell);
	void clickCancel() { senderPanel->setActive(false); }
	Routine clickFriend();
	void clickDetail();

	Ref<Node> table;     // the list in sight
	Ref<Node> container; // where the next one is built
	Ref<TextInput> contentInput;
	Ref<Node> senderPanel;
	Ref<Label> senderLabel;

	std::vector<Cose> coses; // the newest first
	std::int64_t startId = 0;
	std::int64_t currentUserId = 0; // who was tapped
	ListCoseResponse response;      // the last one
	Veil veil{Veil::none};          // until the first lines are there
};
