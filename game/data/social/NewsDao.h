#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/social/News.h"

#include <vector>

class NewsDao : public TableDao<News> {
public:
	// The newest first.
	std::vector<News> listAll() const;
};
ACCESS(NewsDao, newsDao)
