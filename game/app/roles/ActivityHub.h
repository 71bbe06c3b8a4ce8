#pragma once

#include "game/app/BaseView.h"
#include "game/app/VHConstanString.h"

#include <cstdint>
#include <string>

// "activityView": shows one page at a time, which derives from ActivityTabView.
class ActivityHub : public BaseView {
public:
	// What takes the place of an activity's id for the tabs that are always there.
	static constexpr std::int64_t ACTIVITY_ID_QIUTAN = 0;
	static constexpr std::int64_t ACTIVITY_ID_ZHILIAO = -1;
	static constexpr std::int64_t ACTIVITY_ID_LAB = -2;
	static constexpr std::int64_t ACTIVITY_ID_GROWTH_FUND = -3;
	static constexpr std::int64_t ACTIVITY_ID_EVENT = -4;

	// For whoever has just opened the hub: make it begin with that page.
	virtual void showQiutanTradeFromOutside() = 0;
	virtual void showZhiliaoViewFromOutside() = 0;
	virtual void showLabViewFromOutside() = 0;
	virtual void showEventViewFromOutside() = 0;

	// For its pages, which lead to one another.
	virtual void showTab(std::int64_t activityId, const std::string& viewName) = 0;
	void showQiutanShop() { showTab(ACTIVITY_ID_QIUTAN, VHConstanString::VIEW_QIUTAN_SHOP); }
	void showQiutanTrade() { showTab(ACTIVITY_ID_QIUTAN, VHConstanString::VIEW_FOOTBALLER_TRADE); }
	void showGrowthFund() { showTab(ACTIVITY_ID_GROWTH_FUND, VHConstanString::VIEW_GROWTH_FUND); }
	void showWelfare() { showTab(ACTIVITY_ID_GROWTH_FUND, VHConstanString::VIEW_WELFARE); }
};
