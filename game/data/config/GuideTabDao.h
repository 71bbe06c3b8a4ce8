#pragma once

#include "game/data/config/GuideTab.h"
#include "game/data/database/TableDao.h"

#include <vector>

class GuideTabDao : public TableDao<GuideTab> {
public:
	std::vector<GuideTab> listRecords() const;
};
ACCESS(GuideTabDao, guideTabDao)
