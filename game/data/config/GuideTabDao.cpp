#include "game/data/config/GuideTabDao.h"

TABLE(GuideTab, .group = TableGroup::GameData)

std::vector<GuideTab> GuideTabDao::listRecords() const {
	return queryCachObject<GuideTab>("select * from GuideTab order by id asc");
}
