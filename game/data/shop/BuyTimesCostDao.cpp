#include "game/data/shop/BuyTimesCostDao.h"

#include "game/data/database/DaoManager.h"

TABLE(BuyTimesCost, .group = TableGroup::GameData)
ACCESS_OBJECT(BuyTimesCostDao, buyTimesCostDao)

std::optional<BuyTimesCost> BuyTimesCostDao::getRecordByTypeAndTime(const std::string& type, std::int32_t time) const {
	return getCachObject<BuyTimesCost>(
		"select * from BuyTimesCost where type=? and time<=? order by time desc limit 1", type, time);
}
