#include "game/data/shop/GrowthFundDao.h"

#include "game/data/database/DaoManager.h"

TABLE(GrowthFund, .group = TableGroup::GameData, .hasOneRow = true, .updates = "totalCount, price")
ACCESS_OBJECT(GrowthFundDao, growthFundDao)

std::optional<GrowthFund> GrowthFundDao::current() const {
	return getCachObject<GrowthFund>("select * from GrowthFund order by id limit 1");
}
