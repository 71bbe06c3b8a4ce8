#pragma once

#include "game/app/rewards/RewardRow.h"
#include "game/app/widgets/ValueBar.h"
#include "game/net/Answer.h"
#include "game/net/responses/Rewards.h"
#include "game/screens/tasks/DailyTaskCell.h"
#include "game/screens/tasks/TaskBookView.h"

#include <vector>

// The tasks of the day, and the boxes that open one by one with them.
class DailyTaskRewardView : public TaskBookView {
public:
	void refreshAfterReload() override { start("home", load()); }

protected:
	void onStart() override;
	void answerBackKey() override;

private:
	BIND(DailyTaskRewardView, content, retry, dailyTaskCells, dailyReceiveRewardCells, receiveAllButton,
		allCompleteSprite, allCompleteReceiveObj, taskDetailObj, taskDetailName, taskDetailDes, taskDetailSlider,
		taskDetailRewardObj, rewardDetailObj, rewardDetailName, rewardRow, rewardDetailReceiveButton, taskDesObj)
	HANDLERS(DailyTaskRewardView, load, clickAllCompleteReward, clickReceiveReward, receiveAllReward, clickForward,
		showTaskDes, hidePanels)

	static constexpr int ALL_COMPLETE_INDEX = UserDailyTaskReward::MAX_REWARD_SIZE;

	Routine load();
	void refresh();
	void clickTaskCell(const UserDailyTask& userDailyTask, const DailyTask& dailyTask);
	void clickRewardCell(int status, int index);
	void clickAllCompleteReward() { clickRewardCell(allCompleteStatus, ALL_COMPLETE_INDEX); }
	Routine clickReceiveReward();
	Routine receiveAllReward();
	void received(const DailyTaskRewardResponse& answer, const std::vector<std::int64_t>& rewardIds);
	void clickForward(); // to where the task can be done
	void showTaskDes() { show(*taskDesObj); }
	static void show(Node& panel);
	void hidePanels();

	std::vector<UserDailyTask> userDailyTasks;
	UserDailyTaskReward userDailyTaskReward;
	int allCompleteStatus = 0;
	int currentRewardIndex = 0; // the box that was tapped
	DailyTask currentTask;      // the task that was tapped

	Ref<Node> content; // hidden until the host has answered
	Ref<Node> retry;   // in case it doesn't
	std::vector<Ref<DailyTaskCell>> dailyTaskCells;
	std::vector<Ref<DailyReceiveRewardCell>> dailyReceiveRewardCells;
	Ref<Button> receiveAllButton;
	Ref<Sprite> allCompleteSprite; // the box for all tasks together
	Ref<Node> allCompleteReceiveObj;

	Ref<Node> taskDetailObj; // what a task asks for
	Ref<Label> taskDetailName, taskDetailDes;
	Ref<ValueBar> taskDetailSlider;
	Ref<Node> taskDetailRewardObj; // leads to where it can be done

	Ref<Node> rewardDetailObj; // what a box holds
	Ref<Label> rewardDetailName;
	Ref<RewardRow> rewardRow;
	Ref<Button> rewardDetailReceiveButton;

	Ref<Node> taskDesObj; // the rules
};
