#include "game/data/club/BusinessDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Business, .group = TableGroup::GameData, .indexes = {"level"})
ACCESS_OBJECT(BusinessDao, businessDao)

std::optional<Business> BusinessDao::getCurrentBusiness(std::int32_t businessLevel) const {
	return getCachObject<Business>("select * from Business where level=?", businessLevel);
}
