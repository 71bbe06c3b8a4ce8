#include "host/progress/DailyTasks.h"

#include "game/data/task/DailyTaskDao.h"
#include "game/data/task/UserDailyTaskRewardDao.h"
#include "host/Calendar.h"
#include "host/progress/Tally.h"

#include <algorithm>
#include <array>

namespace {

std::string factOf(std::int32_t taskType) {
	return "today " + std::to_string(taskType);
}

// A box opens with each task that is done, the last one with all of them.
void openBoxes(Player& player) {
	auto boxes = DaoManager::userDailyTaskRewardDao->findReward();
	if (!boxes) return;
	const std::vector<DailyTask> tasks = DaoManager::dailyTaskDao->rows();
	const auto done = std::ranges::count_if(
		tasks, [&](const DailyTask& task) { return doneToday(player, task.taskType) >= task.achieveTarget; });
	bool opened = false;
	std::ptrdiff_t number = 0;
	for (std::int32_t* box : boxesOf(*boxes)) {
		++number;
		const bool isLast = number == UserDailyTaskReward::MAX_REWARD_SIZE;
		const bool reached = isLast ? done == std::ssize(tasks) : done >= number;
		if (!reached || *box != UserDailyTaskReward::STATUS_NOT_FINISH) continue;
		*box = UserDailyTaskReward::STATUS_FINISH;
		opened = true;
	}
	if (opened) player.update(*boxes);
}

const Tally dailyTasks([](Player& player, const Step& step) {
	if (step.isMark ||
		!BaseDao::getCachObjectWithoutValidate<DailyTask>("select * from DailyTask where taskType = ?", step.type))
		return;
	player.setFact(factOf(step.type), doneToday(player, step.type) + step.amount);
	openBoxes(player);
});

// Starts a new day with eleven boxes, all of them closed.
void beginDailyTasks(Player& player) {
	for (const DailyTask& task : DaoManager::dailyTaskDao->rows()) player.setFact(factOf(task.taskType), 0);
	DaoManager::userDailyTaskRewardDao->clear();
	UserDailyTaskReward boxes;
	boxes.id = player.newId(); // by which the game knows that they are new
	boxes.userId = player.id;
	boxes.dateNum = today();
	for (std::int32_t* box : boxesOf(boxes)) *box = UserDailyTaskReward::STATUS_NOT_FINISH;
	player.update(boxes);
}
const Midnight newDay(beginDailyTasks);
const Founding firstDay(beginDailyTasks);

} // namespace

std::int64_t doneToday(const Player& player, std::int32_t taskType) {
	return player.fact(factOf(taskType));
}

std::array<std::int32_t*, UserDailyTaskReward::MAX_REWARD_SIZE> boxesOf(UserDailyTaskReward& row) {
	return {&row.rewardIndex1, &row.rewardIndex2, &row.rewardIndex3, &row.rewardIndex4, &row.rewardIndex5,
		&row.rewardIndex6, &row.rewardIndex7, &row.rewardIndex8, &row.rewardIndex9, &row.rewardIndex10,
		&row.rewardIndex11};
}
