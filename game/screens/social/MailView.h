#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/TabBar.h"
#include "game/screens/social/MailCell.h"

#include <cstdint>

class MailContentCell;

// The player's mail: messages on one tab, presents on the other, and the selected one beside the list.
class MailView : public BaseView {
public:
	void refreshAfterReload() override { _initView(); }

protected:
	void onStart() override;

private:
	BOUND(MailView)

	void _initView();
	void showMails(const std::vector<UserMail>& mails);
	void showEmpty(bool empty);
	void _refreshRedPoints();
	void showCount();

	void changeMail(MailCell& cell);
	void updateCurrentMailReaded();
	Routine toReceiveMail();
	Routine toDeleteMail();
	void deleteAndRefreshTable(MailCell& cell);

	Ref<TabBar> tabs;
	Ref<Label> countLabel;
	Ref<ScrollView> scrollView;
	Ref<Grid> grid;
	Ref<MailContentCell> contentCell;
	Ref<Button> messageDeleteButton, rewardDeleteButton, receiveButton;
	Ref<Node> emptyTip;

	Ref<MailCell> currentMailCell;
	int messageMailsCount = 0; // unread ones
	int rewardMailsCount = 0;  // with something in them
	int mailCount = 0;         // on both tabs
	std::int32_t mailShowCount = 0;
};
