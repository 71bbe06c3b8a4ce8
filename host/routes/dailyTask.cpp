// The tasks of the day, and the boxes that they open.

#include "game/data/reward/RewardDetailDao.h"
#include "game/data/task/DailyTaskDao.h"
#include "game/data/task/DailyTaskRewardDao.h"
#include "game/data/task/UserDailyTaskRewardDao.h"
#include "game/net/responses/Rewards.h"
#include "host/Rewards.h"
#include "host/Route.h"
#include "host/Squad.h"
#include "host/progress/DailyTasks.h"

namespace {

DailyTaskHomeResponse home(Player& player, const Form&) {
	DailyTaskHomeResponse response;
	response.data.userDailyTaskReward = DaoManager::userDailyTaskRewardDao->findReward();
	for (const DailyTask& task : DaoManager::dailyTaskDao->rows()) {
		UserDailyTask row;
		row.id = task.id;
		row.userId = player.id;
		row.dateNum = response.data.userDailyTaskReward.value().dateNum;
		row.index = std::int32_t(response.data.userDailyTasks.size());
		row.dailyTaskId = task.id;
		row.doneTarget = std::int32_t(doneToday(player, task.taskType));
		row.finish = row.doneTarget >= task.achieveTarget;
		response.data.userDailyTasks.push_back(row);
	}
	return response;
}
ROUTE("/dailyTask/home.html", home)

bool hasRoomFor(const Player& player, std::int64_t rewardId) {
	std::int32_t footballers = 0;
	for (const RewardDetail& item : DaoManager::rewardDetailDao->listByRewardId(rewardId))
		if (item.isFootballerReward()) footballers += item.amount;
	return footballers == 0 || hasRoom(player, footballers);
}

// Empties the box of that number, or for 0 all full ones. A box with a footballer waits until there is room for him.
DailyTaskRewardResponse receive(Player& player, std::int64_t number) {
	DailyTaskRewardResponse response;
	UserDailyTaskReward row = DaoManager::userDailyTaskRewardDao->findReward().value();
	std::int32_t index = 0;
	for (std::int32_t* box : boxesOf(row)) {
		++index;
		if ((number != 0 && number != index) || !UserDailyTaskReward::isFinishStatus(*box)) continue;
		const std::int64_t rewardId = DaoManager::dailyTaskRewardDao->getRecordByIndex(index).value().rewardId;
		if (!hasRoomFor(player, rewardId)) {
			response.message = "The dressing room is full: a box with a footballer waits for you.";
			continue;
		}
		grantWithRoom(player, rewardId);
		response.data.rewardIds.push_back(rewardId);
		*box = UserDailyTaskReward::STATUS_RECEIVE;
	}
	if (response.data.rewardIds.empty() && !response.message.empty()) demandRoom(player, 1);
	demand(!response.data.rewardIds.empty(), "There is nothing to collect here now.");
	player.update(row);
	response.data.userDailyTaskReward = row;
	response.data.changeResult = player.change();
	return response;
}

DailyTaskRewardResponse receiveReward(Player& player, const Form& form) {
	const std::int64_t number = form.number("rewardIndex");
	demand(number >= 1 && number <= UserDailyTaskReward::MAX_REWARD_SIZE, "There is no such box.");
	return receive(player, number);
}
ROUTE("/dailyTask/receiveReward.html", receiveReward)

DailyTaskRewardResponse receiveAllReward(Player& player, const Form&) {
	return receive(player, 0);
}
ROUTE("/dailyTask/receiveAllReward.html", receiveAllReward)

} // namespace
