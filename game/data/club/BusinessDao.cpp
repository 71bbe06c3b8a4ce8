#include "game/data/club/BusinessDao.h"

TABLE(Business, .group = TableGroup::GameData, .indexes = {"level"})

std::optional<Business> BusinessDao::getCurrentBusiness(std::int32_t businessLevel) const {
	return getCachObject<Business>("select * from Business where level=?", businessLevel);
}
