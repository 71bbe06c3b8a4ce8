#pragma once

#include "game/data/bond/YuanfenFootballer.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class YuanfenFootballerDao : public TableDao<YuanfenFootballer> {
public:
	// The cards of the footballers.
	std::vector<std::int64_t> listByStoneId(std::int64_t stoneId) const;
};
ACCESS(YuanfenFootballerDao, yuanfenFootballerDao)
