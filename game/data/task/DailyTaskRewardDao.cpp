#include "game/data/task/DailyTaskRewardDao.h"

TABLE(DailyTaskReward, .group = TableGroup::GameData, .indexes = {"dailyRewardIndex"})

std::optional<DailyTaskReward> DailyTaskRewardDao::getRecordByIndex(std::int32_t index) const {
	return getCachObject<DailyTaskReward>("select * from DailyTaskReward where dailyRewardIndex=?", index);
}
