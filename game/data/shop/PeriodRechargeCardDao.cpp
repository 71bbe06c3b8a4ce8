#include "game/data/shop/PeriodRechargeCardDao.h"

TABLE(PeriodRechargeCard, .group = TableGroup::GameData)

std::vector<PeriodRechargeCard> PeriodRechargeCardDao::listAll() const {
	return queryCachObject<PeriodRechargeCard>("select * from PeriodRechargeCard order by id asc");
}
