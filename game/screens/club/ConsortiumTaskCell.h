#pragma once

#include "game/app/Toolkit.h"
#include "game/data/club/ConsortiumTask.h"
#include "game/data/club/UserConsortiumTask.h"

#include <optional>

// A place on the board of the sponsors' tasks. It is empty once its task is done and paid.
class ConsortiumTaskCell : public Component {
public:
	UserConsortiumTask userConsortiumTask;
	Handlers<ConsortiumTaskCell&> receiveTaskHandler, receiveRewardHandler;

	void setTask(const UserConsortiumTask& task); // before initCell
	void initCell(bool doAnimation, float playTime, float delayTime);
	void showEmpty();

private:
	BIND(ConsortiumTaskCell, content, emptyObject, namePlate, nameLabel, descLabel, creditLabel, progressLabel,
		acceptObject, doingObject, rewardObject, scaleAnimation)
	HANDLERS(ConsortiumTaskCell, clickReceiveTask, clickDoTask, clickReceiveReward)

	std::string description() const;
	void clickReceiveTask() { receiveTaskHandler(*this); }
	void clickDoTask();
	void clickReceiveReward() { receiveRewardHandler(*this); }

	std::optional<ConsortiumTask> task;
	Ref<Node> content, emptyObject;
	Ref<Sprite> namePlate; // in the colour of the task's quality
	Ref<Label> nameLabel, descLabel, creditLabel, progressLabel;
	Ref<Node> acceptObject, doingObject, rewardObject; // what can be done with it
	Ref<engine::ScaleTween> scaleAnimation;
};
