#pragma once

#include "game/screens/club/ConsortiumPage.h"
#include "game/screens/club/ConsortiumTaskCell.h"

#include <vector>

// The sponsors' tasks: accept one, do it elsewhere, collect the credit.
class ConsortiumRewardView : public ConsortiumPage {
public:
	void refreshAfterReload() override { refreshViewNoAni(); }

protected:
	void onStart() override;

private:
	BIND(ConsortiumRewardView, taskCells, tasksLeftLabel, refreshPriceLabel)
	HANDLERS(ConsortiumRewardView, clickIncreaseTimes, clickRefresh, clickExchange)

	void refreshView(bool doAnimation);
	void refreshViewNoAni() { refreshView(false); }
	void receiveTaskHandler(ConsortiumTaskCell& cell);
	Routine accept(std::int64_t userTaskId);
	void clickIncreaseTimes();
	void receiveRewardHandler(ConsortiumTaskCell& cell);
	Routine collect(std::int64_t userTaskId);
	void clickRefresh();
	Routine refreshTasks();
	void clickExchange();

	std::vector<Ref<ConsortiumTaskCell>> taskCells; // by the tasks' index
	Ref<Label> tasksLeftLabel, refreshPriceLabel;
};
