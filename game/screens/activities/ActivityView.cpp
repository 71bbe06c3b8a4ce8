#include "game/screens/activities/ActivityView.h"

#include "game/app/MainController.h"
#include "game/app/widgets/ScreenTitle.h"
#include "game/data/App.h"
#include "game/data/activity/ActivityDao.h"
#include "game/data/config/GameDataDao.h"
#include "game/data/player/CurrentPlayer.h"

#include <algorithm>

BOUND_MEMBERS(ActivityView, title, table)
BOUND_HANDLERS(ActivityView)

namespace {

using Names = VHConstanString;

bool always() {
	return true;
}
bool hasGrowthFund() {
	return App::sharedApp.growthFundEnabled;
}
bool hasEvents() {
	const auto tunables = DaoManager::gameDataDao->getGameData();
	return tunables && currentPlayer().level >= tunables->eventActiveLevel;
}

constexpr struct {
	const char* image;
	const char* caption;
	std::int64_t activityId;
	const char* view;
	bool (*isOpen)();
} fixedTabs[] = {
	{Names::ACTIVITY_TAB_QIUTAN, "activity.qiutan", ActivityHub::ACTIVITY_ID_QIUTAN, Names::VIEW_QIUTAN_SHOP, always},
	{Names::ACTIVITY_TAB_ZHILIAO, "activity.zhiliao", ActivityHub::ACTIVITY_ID_ZHILIAO, Names::VIEW_ZHILIAO, always},
	{Names::ACTIVITY_TAB_LAB, "activity.lab", ActivityHub::ACTIVITY_ID_LAB, Names::VIEW_ACTIVITY_LAB, always},
	{Names::ACTIVITY_TAB_GROWTH_FUND, "activity.growth.fund", ActivityHub::ACTIVITY_ID_GROWTH_FUND,
		Names::VIEW_GROWTH_FUND, hasGrowthFund},
	{Names::ACTIVITY_TAB_EVENT, "activity.event", ActivityHub::ACTIVITY_ID_EVENT, Names::VIEW_ACTIVITY_EVENT,
		hasEvents},
};

// The page of each kind of activity.
constexpr struct {
	const char* type;
	const char* image;
	const char* view;
} activityTabs[] = {
	{Activity::UPGRADE_TYPE, Names::ACTIVITY_TAB_UPGRADE, Names::VIEW_ACTIVITY_UPGRADE},
	{Activity::LEAD, Names::ACTIVITY_TAB_LEAD, Names::VIEW_ACTIVITY_LEAD},
	{Activity::RECHARGE_TYPE, Names::ACTIVITY_TAB_TOTAL_RECHARGE, Names::VIEW_ACTIVITY_TOTAL_RECHARGE},
	{Activity::CONSUME, Names::ACTIVITY_TAB_TOTAL_CONSUME, Names::VIEW_ACTIVITY_TOTAL_CONSUME},
	{Activity::EQUIPMENT, Names::ACTIVITY_TAB_EQUIPMENT, Names::VIEW_ACTIVITY_EQUIPMENT},
	{Activity::RANK, Names::ACTIVITY_TAB_RANK, Names::VIEW_ACTIVITY_RANK},
	{Activity::VIP_DISCOUNT, Names::ACTIVITY_TAB_VIP_DISCOUNT, Names::VIEW_ACTIVITY_VIP_DISCOUNT},
	{Activity::DAILY_RECHARGE, Names::ACTIVITY_TAB_DAILY_RECHARGE, Names::VIEW_DAILY_RECHARGE},
	{Activity::ARENA, Names::ACTIVITY_TAB_ARENA, Names::VIEW_ACTIVITY_ARENA},
};

// Pages that share the tab of another one.
constexpr struct {
	const char* view;
	const char* neighbour;
} secondPages[] = {
	{Names::VIEW_FOOTBALLER_TRADE, Names::VIEW_QIUTAN_SHOP},
	{Names::VIEW_WELFARE, Names::VIEW_GROWTH_FUND},
};

} // namespace

// The tabs

void ActivityView::onStart() {
	for (const auto& tab : fixedTabs)
		if (tab.isOpen()) addTab(tab.image, interfaceText(tab.caption), tab.activityId, tab.view);
	for (const Activity& activity : DaoManager::activityDao->listAll())
		for (const auto& tab : activityTabs)
			if (activity.typeName == tab.type && !tabOf(tab.view))
				addTab(tab.image, activity.name, activity.id, tab.view);
	table->arrange();

	if (goToHandler)
		goToHandler();
	else
		showQiutanShop();
}

void ActivityView::refreshAfterReload() {
	for (const auto& cell : cellList) cell->initView(); // updates its red point
}

void ActivityView::addTab(
	const std::string& image, const std::string& name, std::int64_t activityId, const std::string& viewName) {
	auto& cell = Layout::create<ActivityTabCell>("Prefabs/activityTabCell", &table->node());
	cell.show(image, name);
	cell.activityId = activityId;
	cell.viewName = viewName;
	cell.clickHandler.add({this, &ActivityView::clickTab});
	cellList.push_back(&cell);
}

ActivityTabCell* ActivityView::tabOf(const std::string& viewName) const {
	std::string owner = viewName;
	for (const auto& page : secondPages)
		if (viewName == page.view) owner = page.neighbour;
	const auto cell = std::ranges::find_if(cellList, [&](const auto& tab) { return tab->viewName == owner; });
	return cell == cellList.end() ? nullptr : cell->get();
}

// The pages

void ActivityView::clickTab(std::int64_t activityId, const std::string& viewName) {
	const bool withdrawn = activityId > 0 && !DaoManager::activityDao->findById(activityId);
	if (withdrawn)
		MainController::instance().gotoView(Names::VIEW_WELCOME);
	else
		showTab(activityId, viewName);
}

void ActivityView::showTab(std::int64_t activityId, const std::string& viewName) {
	MainController& main = MainController::instance();
	if (_tabView) _tabView->_clickClose();
	_tabView = main.popViewAs<ActivityTabView>(viewName);
	if (_tabView) {
		_tabView->activityView = this;
		_tabView->activityId = activityId;
		_tabView->tabIconCell = tabOf(viewName);
	}
	highLightTab();
}

void ActivityView::bringIntoSight(const Node& tab) {
	ScrollView& strip = *table->node().getAbove<ScrollView>();
	const engine::Rect window = strip.clipArea();
	const float place = strip.node().toLocal(tab.worldPosition()).x, half = table->cellWidth / 2;
	const float way = std::max(window.left - place + half, 0.f) + std::min(window.right() - place - half, 0.f);
	if (way != 0) strip.springTo(strip.node().position() + Vec3(way, 0), 13);
}

void ActivityView::highLightTab() {
	const Ref<ActivityTabCell> open = _tabView ? _tabView->tabIconCell : nullptr;
	for (const auto& cell : cellList) cell->setSelected(open == cell);
	if (open) bringIntoSight(open->node());
	title->setText(open ? open->caption() : interfaceText("activity.title"));
}
