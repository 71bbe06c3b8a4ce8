#pragma once

#include "game/data/database/BaseDao.h"
#include "game/data/device/RedPoint.h"

class RedPointDao : public BaseDao {
public:
	std::optional<RedPoint> getRedPointCount() const;
};
ACCESS(RedPointDao, redPointDao)
