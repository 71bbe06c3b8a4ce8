#include "game/screens/tasks/DailyTaskCell.h"

#include "game/data/task/DailyTaskDao.h"

using engine::toText;

void DailyTaskCell::init(const UserDailyTask& task) {
	userDailyTask = task;
	dailyTask = DaoManager::dailyTaskDao->getRecordById(task.dailyTaskId).value_or(DailyTask());
	taskName->setText(dailyTask.localizedName());
	targetLabel->setText(toText(task.doneTarget) + "/" + toText(dailyTask.achieveTarget));
	const bool complete = task.doneTarget >= dailyTask.achieveTarget;
	completeObj->setActive(complete);
	cellBg->setSprite(complete ? "panel_dark" : "panel_row");
}

void DailyReceiveRewardCell::init(int boxStatus, int boxIndex) {
	status = boxStatus;
	index = boxIndex;
	numberLabel->setText(toText(index));
	receiveObj->setActive(status == UserDailyTaskReward::STATUS_RECEIVE);
	boxSprite->setSprite(status == UserDailyTaskReward::STATUS_RECEIVE ? "right_box_open_gray"
			: UserDailyTaskReward::isFinishStatus(status)              ? "right_box_open_light"
																	   : "right_box_close");
}
