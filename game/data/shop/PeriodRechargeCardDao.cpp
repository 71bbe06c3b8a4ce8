#include "game/data/shop/PeriodRechargeCardDao.h"

#include "game/data/database/DaoManager.h"

TABLE(PeriodRechargeCard, .group = TableGroup::GameData)
ACCESS_OBJECT(PeriodRechargeCardDao, periodRechargeCardDao)

std::vector<PeriodRechargeCard> PeriodRechargeCardDao::listAll() const {
	return queryCachObject<PeriodRechargeCard>("select * from PeriodRechargeCard order by id asc");
}
