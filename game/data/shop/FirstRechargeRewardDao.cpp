#include "game/data/shop/FirstRechargeRewardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(FirstRechargeReward, .group = TableGroup::GameData)
ACCESS_OBJECT(FirstRechargeRewardDao, firstRechargeRewardDao)

std::optional<FirstRechargeReward> FirstRechargeRewardDao::find() const {
	return getCachObject<FirstRechargeReward>("select * from FirstRechargeReward order by id asc limit 1");
}
