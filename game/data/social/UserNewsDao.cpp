#include "game/data/social/UserNewsDao.h"

TABLE(UserNews, .group = TableGroup::Device, .key = "newsId")

bool UserNewsDao::isReadedNews(std::int64_t newsId) const {
	return scalar("select count(*) from UserNews where newsId=?", newsId) > 0;
}

bool UserNewsDao::hasUnReadNews() const {
	return scalar("select count(*) from News n left join UserNews un on n.id=un.newsId where un.newsId is null") > 0;
}
