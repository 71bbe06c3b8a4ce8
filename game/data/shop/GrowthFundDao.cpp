#include "game/data/shop/GrowthFundDao.h"

TABLE(GrowthFund, .group = TableGroup::GameData, .hasOneRow = true, .updates = "totalCount, price")

std::optional<GrowthFund> GrowthFundDao::current() const {
	return getCachObject<GrowthFund>("select * from GrowthFund order by id limit 1");
}
