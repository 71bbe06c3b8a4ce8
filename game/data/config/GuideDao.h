#pragma once

#include "game/data/config/Guide.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class GuideDao : public TableDao<Guide> {
public:
	std::vector<Guide> listByTabId(std::int64_t tabId) const;
};
ACCESS(GuideDao, guideDao)
