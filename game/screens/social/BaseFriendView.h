#pragma once

#include "game/app/BaseView.h"
#include "game/app/widgets/CountTip.h"
#include "game/app/widgets/PaginationGrid.h"
#include "game/app/widgets/TabBar.h"
#include "game/data/social/Friend.h"

#include <vector>

// What the three friends screens have in common: their tabs, which lead from one to the other, the counts and the list.
class BaseFriendView : public BaseView {
public:
	void refreshAfterReload() override { initView(); }

protected:
	void onStart() override;
	virtual void initView();
	// To be called before the list itself is filled.
	template <class Data>
	void showCounts(const Data& data, bool isEmpty) {
		showCounts(data.friendCount, data.friendRequestCount, data.friendMessageCount);
		emptyTip->setActive(isEmpty);
		list->cashScroll = true;
	}

	void select(const Friend& one); // and nobody else
	void offerRetry();              // if there is no list yet

	Ref<PaginationGrid> list;
	std::vector<Friend> friends; // who is listed

private:
	BIND(BaseFriendView, tab, tabs, requestTip, messageTip, countLabel, userIdLabel, list, emptyTip, retry)
	HANDLERS(BaseFriendView, initView)

	void showCounts(int friendCount, int requestCount, int messageCount);
	void switchTo(int other);

	int tab = 0; // this screen's own
	Ref<TabBar> tabs;
	Ref<CountTip> requestTip;
	Ref<CountTip> messageTip;
	Ref<Label> countLabel;
	Ref<Label> userIdLabel; // to be given to others
	Ref<Node> emptyTip;
	Ref<Node> retry;
};
