#include "game/data/config/GuideTabDao.h"

#include "game/data/database/DaoManager.h"

TABLE(GuideTab, .group = TableGroup::GameData)
ACCESS_OBJECT(GuideTabDao, guideTabDao)

std::vector<GuideTab> GuideTabDao::listRecords() const {
	return queryCachObject<GuideTab>("select * from GuideTab order by id asc");
}
