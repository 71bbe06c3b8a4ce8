#pragma once

#include "game/app/Toolkit.h"
#include "game/data/task/DailyTask.h"
#include "game/net/responses/Rewards.h"

// One task of the day. A tap shows more about it.
class DailyTaskCell : public Component {
public:
	Handlers<const UserDailyTask&, const DailyTask&> cellClickHandler;

	void init(const UserDailyTask& userDailyTask);

private:
	BIND(DailyTaskCell, taskName, targetLabel, completeObj, cellBg)
	HANDLERS(DailyTaskCell, clickTask)

	void clickTask() { cellClickHandler(userDailyTask, dailyTask); }

	UserDailyTask userDailyTask;
	DailyTask dailyTask;
	Ref<Label> taskName;
	Ref<Label> targetLabel;
	Ref<Node> completeObj;
	Ref<Sprite> cellBg;
};

// One of the boxes that the tasks open. A tap shows what is in it.
class DailyReceiveRewardCell : public Component {
public:
	Handlers<int, int> cellRewardClickHandler; // status, index

	void init(int status, int index); // from 1

private:
	BIND(DailyReceiveRewardCell, boxSprite, receiveObj, numberLabel)
	HANDLERS(DailyReceiveRewardCell, clickReward)

	void clickReward() { cellRewardClickHandler(status, index); }

	int status = 0;
	int index = 0;
	Ref<Sprite> boxSprite;
	Ref<Node> receiveObj; // marks an empty one
	Ref<Label> numberLabel;
};
