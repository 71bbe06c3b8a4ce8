#include "game/data/shop/GrowthFundDetailDao.h"

TABLE(GrowthFundDetail, .group = TableGroup::GameData, .key = "id")

std::optional<GrowthFundDetail> GrowthFundDetailDao::getById(std::int64_t id) const {
	return getCachObject<GrowthFundDetail>("select * from GrowthFundDetail where id=?", id);
}
