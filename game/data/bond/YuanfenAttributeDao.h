#pragma once

#include "game/data/bond/YuanfenView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class YuanfenAttributeDao : public TableDao<YuanfenAttribute> {
public:
	std::optional<YuanfenAttribute> getById(std::int64_t id) const;
	std::optional<YuanfenView> getYuanfenViewById(std::int64_t id) const;
	// With the footballers of that stone.
	std::optional<YuanfenView> getYuanfenViewById(std::int64_t id, std::int64_t stoneId) const;
};
ACCESS(YuanfenAttributeDao, yuanfenAttributeDao)
