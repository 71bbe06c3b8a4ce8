#include "game/data/social/NewsDao.h"

TABLE(News, .group = TableGroup::News, .key = "id")

std::vector<News> NewsDao::listAll() const {
	return queryCachObjectWithoutValidate<News>("select * from News order by newsIndex desc");
}
