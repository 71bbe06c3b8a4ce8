#pragma once

#include "game/data/bond/YuanfenFootballer.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class YuanfenFootballerDao : public TableDao<YuanfenFootballer> {
public:
	std::vector<YuanfenFootballer> listByStoneId(std::int64_t stoneId) const;
};
