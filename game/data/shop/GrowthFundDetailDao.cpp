#include "game/data/shop/GrowthFundDetailDao.h"

#include "game/data/database/DaoManager.h"

TABLE(GrowthFundDetail, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(GrowthFundDetailDao, growthFundDetailDao)

std::optional<GrowthFundDetail> GrowthFundDetailDao::getById(std::int64_t id) const {
	return getCachObject<GrowthFundDetail>("select * from GrowthFundDetail where id=?", id);
}
