#include "game/data/config/GuideDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Guide, .group = TableGroup::GameData, .indexes = {"tabId"})
ACCESS_OBJECT(GuideDao, guideDao)

std::vector<Guide> GuideDao::listByTabId(std::int64_t tabId) const {
	return queryCachObject<Guide>("select * from Guide where tabId=?", tabId);
}
