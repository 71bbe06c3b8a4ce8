#include "game/app/services/ForwardUtil.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/ActivityHub.h"

namespace {

using Names = VHConstanString;

// Screens that open over the one that owns them.
constexpr struct {
	const char* view;
	const char* owner;
} owned[] = {
	{Names::VIEW_UPDATE, Names::VIEW_TRAIN},
	{Names::VIEW_AWAKE, Names::VIEW_TRAIN},
	{Names::VIEW_AUCTION, Names::VIEW_BUSINESS},
	{Names::VIEW_CONSORTIUM_SPONSOR, Names::VIEW_BUSINESS},
	{Names::VIEW_CONSORTIUM_REWARD, Names::VIEW_BUSINESS},
	{Names::VIEW_SELL_FOOTBALLER, Names::VIEW_TEAM},
	{Names::VIEW_FANS, Names::VIEW_BUSINESS},
};

// Screens that open over whatever is there.
constexpr const char* anywhere[] = {Names::VIEW_DAILY_TASK, Names::VIEW_ACHIEVEMENT, Names::VIEW_FRIEND,
	Names::VIEW_FRIEND_MESSAGE, Names::VIEW_COSE, Names::VIEW_TEAM_FORMATION};

// Tabs of the activity hub. The hub of the event tab leads back home.
constexpr struct {
	const char* view;
	void (ActivityHub::*show)();
	const char* returnTo;
} tabs[] = {
	{Names::VIEW_FOOTBALLER_TRADE, &ActivityHub::showQiutanTradeFromOutside, ""},
	{Names::VIEW_ZHILIAO, &ActivityHub::showZhiliaoViewFromOutside, ""},
	{Names::VIEW_ACTIVITY_LAB, &ActivityHub::showLabViewFromOutside, ""},
	{Names::VIEW_ACTIVITY_EVENT, &ActivityHub::showEventViewFromOutside, Names::VIEW_WELCOME},
};

} // namespace

void ForwardUtil::forward(const std::string& viewName) {
	MainController& main = MainController::instance();
	for (const auto& entry : owned)
		if (viewName == entry.view) return forwardGotoViewAndPopView(entry.owner, viewName);
	for (const char* name : anywhere)
		if (viewName == name) return void(main.popView(viewName));
	for (const auto& tab : tabs)
		if (viewName == tab.view) {
			if (!main.gotoView(Names::VIEW_ACTIVITY, tab.returnTo)) return;
			if (auto* hub = main.currentViewAs<ActivityHub>()) (hub->*tab.show)();
			return;
		}
	if (viewName == Names::VIEW_TRAIN_LIST)
		main.gotoView(viewName, Names::VIEW_TRAIN);
	else
		main.gotoView(viewName);
}

void ForwardUtil::forwardGotoViewAndPopView(const std::string& gotoViewName, const std::string& popViewName) {
	MainController& main = MainController::instance();
	if (main.gotoView(gotoViewName)) main.popView(popViewName);
}
