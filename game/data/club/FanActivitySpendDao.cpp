#include "game/data/club/FanActivitySpendDao.h"

TABLE(FanActivitySpend, .group = TableGroup::GameData, .key = "id")

std::vector<FanActivitySpend> FanActivitySpendDao::listAll() const {
	return queryCachObject<FanActivitySpend>("select * from FanActivitySpend order by id asc");
}

std::optional<FanActivitySpend> FanActivitySpendDao::findById(std::int64_t id) const {
	return getCachObject<FanActivitySpend>("select * from FanActivitySpend where id = ?", id);
}
