#include "game/data/shop/FirstRechargeRewardDao.h"

TABLE(FirstRechargeReward, .group = TableGroup::GameData)

std::optional<FirstRechargeReward> FirstRechargeRewardDao::find() const {
	return getCachObject<FirstRechargeReward>("select * from FirstRechargeReward order by id asc limit 1");
}
