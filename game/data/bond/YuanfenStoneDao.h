#pragma once

#include "game/data/bond/YuanfenStone.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class YuanfenStoneDao : public TableDao<YuanfenStone> {
public:
	std::optional<YuanfenStone> getById(std::int64_t id) const;
};
ACCESS(YuanfenStoneDao, yuanfenStoneDao)
