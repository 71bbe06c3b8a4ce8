#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/PeriodRechargeCard.h"

#include <vector>

class PeriodRechargeCardDao : public TableDao<PeriodRechargeCard> {
public:
	std::vector<PeriodRechargeCard> listAll() const;
};
ACCESS(PeriodRechargeCardDao, periodRechargeCardDao)
