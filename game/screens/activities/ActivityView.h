#pragma once

#include "game/app/activities/ActivityTabView.h"

#include <string>
#include <vector>

class ScreenTitle;

// The hub of everything that runs for a limited time: a strip of tabs below the page of the open one. Five tabs are
// fixed, as far as the player may use them; the others are the activities that are running when the hub opens.
class ActivityView : public ActivityHub {
public:
	void showTab(std::int64_t activityId, const std::string& viewName) override;
	void refreshAfterReload() override;
	// Cash spent on one page may complete a step of another.
	void _autoRefreshWalletInfoController() override { refreshAfterReload(); }

	void showQiutanTradeFromOutside() override { goToHandler = {this, &ActivityView::showQiutanTrade}; }
	void showZhiliaoViewFromOutside() override { goToHandler = {this, &ActivityView::_showZhiliao}; }
	void showLabViewFromOutside() override { goToHandler = {this, &ActivityView::_showLab}; }
	void showEventViewFromOutside() override { goToHandler = {this, &ActivityView::_showEvent}; }

protected:
	void onStart() override;

private:
	BOUND(ActivityView)

	void addTab(
		const std::string& image, const std::string& name, std::int64_t activityId, const std::string& viewName);
	ActivityTabCell* tabOf(const std::string& viewName) const;
	void clickTab(std::int64_t activityId, const std::string& viewName);
	void highLightTab();
	void bringIntoSight(const Node& tab);
	void _showZhiliao() { showTab(ACTIVITY_ID_ZHILIAO, VHConstanString::VIEW_ZHILIAO); }
	void _showLab() { showTab(ACTIVITY_ID_LAB, VHConstanString::VIEW_ACTIVITY_LAB); }
	void _showEvent() { showTab(ACTIVITY_ID_EVENT, VHConstanString::VIEW_ACTIVITY_EVENT); }

	Handler<> goToHandler;         // opens the page that was asked for, if any
	Ref<ActivityTabView> _tabView; // the open page
	std::vector<Ref<ActivityTabCell>> cellList;

	Ref<ScreenTitle> title;
	Ref<Grid> table;
};
