#include "game/screens/club/ConsortiumRewardView.h"

#include "game/app/MainController.h"
#include "game/app/VHConstanString.h"
#include "game/app/roles/PurchaseDialog.h"
#include "game/data/club/BusinessDao.h"
#include "game/data/club/UserConsortiumTaskDao.h"
#include "game/data/player/CurrentPlayer.h"
#include "game/net/Answer.h"
#include "game/net/Net.h"
#include "game/net/TypedResponse.h"

#include <algorithm>

namespace {

std::int32_t taskLimit() {
	const auto business = DaoManager::businessDao->getCurrentBusiness(currentPlayer().businessLevel);
	return business ? business->taskLimit : 0;
}

} // namespace

void ConsortiumRewardView::onStart() {
	ConsortiumPage::onStart();
	for (const auto& cell : taskCells) {
		cell->receiveTaskHandler.add({this, &ConsortiumRewardView::receiveTaskHandler});
		cell->receiveRewardHandler.add({this, &ConsortiumRewardView::receiveRewardHandler});
	}
	refreshView(true);
}

void ConsortiumRewardView::refreshView(bool doAnimation) {
	markTabs();
	const std::int32_t accepted = DaoManager::userConsortiumTaskDao->countReceivedTask();
	tasksLeftLabel->setText(
		interfaceText("consortium.leftTask", currentPlayer().todayConsortiumTaskBuyTimes + taskLimit() - accepted));
	refreshPriceLabel->setText(std::string(9, ' ') + std::to_string(ConsortiumTask::REFRESH_TASK_PRICE));

	for (const auto& cell : taskCells) cell->showEmpty();
	int shown = 0;
	for (const UserConsortiumTask& task : DaoManager::userConsortiumTaskDao->listCurrentTasks()) {
		if (task.index < 0 || std::size_t(task.index) >= taskCells.size()) continue;
		ConsortiumTaskCell& cell = *taskCells[std::size_t(task.index)];
		cell.setTask(task);
		cell.initCell(doAnimation, 0.3f, float(shown++) * 0.2f);
	}
}

void ConsortiumRewardView::receiveTaskHandler(ConsortiumTaskCell& cell) {
	const std::int32_t accepted = DaoManager::userConsortiumTaskDao->countReceivedTask();
	if (accepted < taskLimit() + currentPlayer().todayConsortiumTaskBuyTimes)
		start("accept", accept(cell.userConsortiumTask.id));
	else if (accepted < taskLimit() + currentAllowances().consortiumTaskBuyTimes)
		clickIncreaseTimes();
	else
		MainController::instance().showToastMessage(interfaceText("consortium.reward.vipExceeded"));
}

Routine ConsortiumRewardView::accept(std::int64_t userTaskId) {
	Answer<VhDataChangeResponse> accepted(Net::URL_CONSORTIUM_TASK_RECEIVE, {{"id", std::to_string(userTaskId)}});
	co_await accepted;
	if (accepted->success) refreshView(false);
}

void ConsortiumRewardView::clickIncreaseTimes() {
	if (auto* dialog = MainController::instance().popViewAs<PurchaseDialog>(VHConstanString::VIEW_POP_BUY))
		dialog->preinit4BuyConsortiumTaskTimes({this, &ConsortiumRewardView::refreshViewNoAni});
}

void ConsortiumRewardView::receiveRewardHandler(ConsortiumTaskCell& cell) {
	start("collect", collect(cell.userConsortiumTask.id));
}

Routine ConsortiumRewardView::collect(std::int64_t userTaskId) {
	Answer<VhDataChangeResponse> paid(Net::URL_CONSORTIUM_TASK_REWARD_RECEIVE, {{"id", std::to_string(userTaskId)}});
	co_await paid;
	MainController::instance().showToastMessage(
		paid->success ? interfaceText("consortium.reward.success") : paid->message);
	if (paid->success) refreshView(false);
}

void ConsortiumRewardView::clickRefresh() {
	if (std::ranges::any_of(DaoManager::userConsortiumTaskDao->listCurrentTasks(), &UserConsortiumTask::isProcessing))
		MainController::instance().showConfirm(
			interfaceText("consortium.reward.refreshConfirm"), {this, &ConsortiumRewardView::refreshTasks});
	else
		start("refresh", refreshTasks());
}

Routine ConsortiumRewardView::refreshTasks() {
	Answer<VhDataChangeResponse> refreshed(Net::URL_CONSORTIUM_TASK_REFRESH);
	co_await refreshed;
	if (!refreshed->success) co_return;
	refreshView(true);
	engine::Touch::current().expectFirstLook(); // the next ones cost cash, too
}

void ConsortiumRewardView::clickExchange() {
	MainController::instance().popView(VHConstanString::VIEW_EXCHANGE, {this, &ConsortiumRewardView::refreshViewNoAni});
}
