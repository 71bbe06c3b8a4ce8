#include "game/data/task/DailyTaskRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(DailyTaskReward, .group = TableGroup::GameData, .indexes = {"dailyRewardIndex"})
ACCESS_OBJECT(DailyTaskRewardDao, dailyTaskRewardDao)

std::optional<DailyTaskReward> DailyTaskRewardDao::getRecordByIndex(std::int32_t index) const {
	return getCachObject<DailyTaskReward>("select * from DailyTaskReward where dailyRewardIndex=?", index);
}
