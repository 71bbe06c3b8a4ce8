#include "game/screens/tasks/DailyTaskRewardView.h"

#include "game/app/MainController.h"
#include "game/app/services/ForwardUtil.h"
#include "game/data/task/DailyTaskRewardDao.h"
#include "game/data/task/UserDailyTaskRewardDao.h"
#include "game/net/Net.h"

#include "engine/core/Text.h"

#include <algorithm>

using engine::toText;

void DailyTaskRewardView::onStart() {
	TaskBookView::onStart();
	for (const auto& cell : dailyTaskCells) cell->cellClickHandler.add({this, &DailyTaskRewardView::clickTaskCell});
	for (const auto& cell : dailyReceiveRewardCells)
		cell->cellRewardClickHandler.add({this, &DailyTaskRewardView::clickRewardCell});
	start("home", load());
}

Routine DailyTaskRewardView::load() {
	Answer<DailyTaskHomeResponse> home(Net::URL_DAILY_TASK_HOME, {});
	co_await home;
	retry->setActive(!home->success);
	if (!home->success) co_return;
	userDailyTasks = home->data.userDailyTasks;
	userDailyTaskReward = home->data.userDailyTaskReward.value_or(UserDailyTaskReward());
	DaoManager::userDailyTaskRewardDao->changeOrUpdate(home->data.userDailyTaskReward);
	content->setActive(true);
	refresh();
}

void DailyTaskRewardView::refresh() {
	refreshRedPoints();
	for (std::size_t i = 0; i < dailyReceiveRewardCells.size(); ++i) {
		const int box = int(i) + 1;
		dailyReceiveRewardCells[i]->init(userDailyTaskReward.getRewardStatusByIndex(box), box);
	}
	for (std::size_t i = 0; i < std::min(dailyTaskCells.size(), userDailyTasks.size()); ++i)
		dailyTaskCells[i]->init(userDailyTasks[i]);
	receiveAllButton->setUsable(userDailyTaskReward.hasFinishButNotReceived());
	allCompleteStatus = userDailyTaskReward.getRewardStatusByIndex(ALL_COMPLETE_INDEX);
	allCompleteSprite->setSprite(
		allCompleteStatus == UserDailyTaskReward::STATUS_NOT_FINISH ? "left_box_close" : "left_box_open");
	allCompleteReceiveObj->setActive(allCompleteStatus == UserDailyTaskReward::STATUS_RECEIVE);
}

// Tasks

void DailyTaskRewardView::clickTaskCell(const UserDailyTask& userDailyTask, const DailyTask& dailyTask) {
	currentTask = dailyTask;
	show(*taskDetailObj);
	taskDetailName->setText(dailyTask.localizedName());
	taskDetailDes->setText(dailyTask.localizedDesc());
	taskDetailSlider->show(userDailyTask.doneTarget, dailyTask.achieveTarget);
	taskDetailRewardObj->setActive(!engine::trim(dailyTask.viewName).empty());
}

void DailyTaskRewardView::clickForward() {
	ForwardUtil::forward(currentTask.viewName);
}

// Boxes

void DailyTaskRewardView::clickRewardCell(int status, int index) {
	currentRewardIndex = index;
	show(*rewardDetailObj);
	rewardDetailName->setText(index == ALL_COMPLETE_INDEX
			? interfaceText("dailyTask.box.all")
			: interfaceText(index == 1 ? "dailyTask.box.first" : "dailyTask.box", index));
	const auto box = DaoManager::dailyTaskRewardDao->getRecordByIndex(index);
	rewardRow->show(box ? box->rewardId : 0);
	rewardDetailReceiveButton->setUsable(UserDailyTaskReward::isFinishStatus(status));
}

Routine DailyTaskRewardView::clickReceiveReward() {
	Answer<DailyTaskRewardResponse> answer(
		Net::URL_RECEIVE_DAILY_TASK_REWARD, {{"rewardIndex", toText(currentRewardIndex)}});
	co_await answer;
	if (!answer->success) co_return;
	const auto box = DaoManager::dailyTaskRewardDao->getRecordByIndex(currentRewardIndex);
	received(*answer, {box ? box->rewardId : 0});
}

Routine DailyTaskRewardView::receiveAllReward() {
	Answer<DailyTaskRewardResponse> answer(Net::URL_RECEIVE_ALL_DAILY_TASK_REWARDS, {});
	co_await answer;
	if (answer->success) received(*answer, answer->data.rewardIds);
}

void DailyTaskRewardView::received(const DailyTaskRewardResponse& answer, const std::vector<std::int64_t>& rewardIds) {
	if (answer.data.userDailyTaskReward) userDailyTaskReward = *answer.data.userDailyTaskReward;
	hidePanels();
	refresh();
	MainController::instance().showRewardAnimation(rewardIds, 0);
	if (!answer.message.empty()) MainController::instance().showToastMessage(answer.message); // a box still waits
}

// Panels

void DailyTaskRewardView::show(Node& panel) {
	panel.setActive(true);
	engine::Touch::current().expectDoubleTap(); // a tap beside it closes it
}

void DailyTaskRewardView::hidePanels() {
	for (const auto& panel : {taskDetailObj, rewardDetailObj, taskDesObj}) panel->setActive(false);
}

void DailyTaskRewardView::answerBackKey() {
	if (taskDetailObj->isActive() || rewardDetailObj->isActive() || taskDesObj->isActive())
		hidePanels();
	else
		_clickClose();
}
