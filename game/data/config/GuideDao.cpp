#include "game/data/config/GuideDao.h"

TABLE(Guide, .group = TableGroup::GameData, .indexes = {"tabId"})

std::vector<Guide> GuideDao::listByTabId(std::int64_t tabId) const {
	return queryCachObject<Guide>("select * from Guide where tabId=?", tabId);
}
