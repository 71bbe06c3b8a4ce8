#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/FirstRechargeReward.h"

#include <optional>

class FirstRechargeRewardDao : public TableDao<FirstRechargeReward> {
public:
	std::optional<FirstRechargeReward> find() const;
};
ACCESS(FirstRechargeRewardDao, firstRechargeRewardDao)
