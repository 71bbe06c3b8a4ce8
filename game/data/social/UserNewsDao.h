#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/social/UserNews.h"

#include <cstdint>
#include <vector>

class UserNewsDao : public TableDao<UserNews> {
public:
	std::vector<UserNews> listAll() const { return rows(); }
	bool isReadedNews(std::int64_t newsId) const;
	bool hasUnReadNews() const;
};
ACCESS(UserNewsDao, userNewsDao)
