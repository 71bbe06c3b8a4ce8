#include "game/data/task/UserDailyTaskRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserDailyTaskReward, .group = TableGroup::User, .key = "id")
ACCESS_OBJECT(UserDailyTaskRewardDao, userDailyTaskRewardDao)

std::optional<UserDailyTaskReward> UserDailyTaskRewardDao::findReward() const {
	return getCachObject<UserDailyTaskReward>("select * from UserDailyTaskReward order by id desc limit 1");
}

void UserDailyTaskRewardDao::changeOrUpdate(const UserDailyTaskReward& row) const {
	const auto stored = findReward();
	if (stored && stored->id == row.id) return update(row);
	clear();
	insert(row);
}
