#include "game/data/social/NewsDao.h"

#include "game/data/database/DaoManager.h"

TABLE(News, .group = TableGroup::News, .key = "id")
ACCESS_OBJECT(NewsDao, newsDao)

std::vector<News> NewsDao::listAll() const {
	return queryCachObjectWithoutValidate<News>("select * from News order by newsIndex desc");
}
