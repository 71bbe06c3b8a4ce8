#include "game/data/task/UserDailyTaskRewardDao.h"

#include <array>

TABLE(UserDailyTaskReward, .group = TableGroup::User, .key = "id", .changes = {Update},
	.receive = &UserDailyTaskRewardDao::receive)

std::int32_t UserDailyTaskReward::getRewardStatusByIndex(int index) const {
	const std::array<std::int32_t, MAX_REWARD_SIZE> boxes{rewardIndex1, rewardIndex2, rewardIndex3, rewardIndex4,
		rewardIndex5, rewardIndex6, rewardIndex7, rewardIndex8, rewardIndex9, rewardIndex10, rewardIndex11};
	return index >= 1 && index <= MAX_REWARD_SIZE ? boxes[static_cast<std::size_t>(index - 1)] : STATUS_NOT_FINISH;
}

bool UserDailyTaskReward::hasFinishButNotReceived() const {
	for (int index = 1; index <= MAX_REWARD_SIZE; ++index)
		if (isFinishStatus(getRewardStatusByIndex(index))) return true;
	return false;
}

std::optional<UserDailyTaskReward> UserDailyTaskRewardDao::findReward() const {
	return getCachObject<UserDailyTaskReward>("select * from UserDailyTaskReward order by id desc limit 1");
}

void UserDailyTaskRewardDao::changeOrUpdate(const UserDailyTaskReward& reward) const {
	const std::optional<UserDailyTaskReward> stored = findReward();
	if (stored && stored->id == reward.id) return update(reward);
	clear();
	insert(reward);
}
