#include "game/data/social/UserNewsDao.h"

#include "game/data/database/DaoManager.h"

TABLE(UserNews, .group = TableGroup::Device, .indexes = {"newsId"})
ACCESS_OBJECT(UserNewsDao, userNewsDao)

std::vector<UserNews> UserNewsDao::listAll() const {
	return queryCachObjectWithoutValidate<UserNews>("select * from UserNews");
}

bool UserNewsDao::isReadedNews(std::int64_t newsId) const {
	return !queryCachObjectWithoutValidate<UserNews>("select * from UserNews where newsId = ?", newsId).empty();
}

bool UserNewsDao::hasUnReadNews() const {
	return !queryCachObjectWithoutValidate<UserNews>(
		"select count(*) from News n left join  UserNews un on n.id = un.newsId where un.newsId is null")
				.empty();
}
