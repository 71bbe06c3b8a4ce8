#pragma once

#include "game/data/bond/YuanfenAttribute.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class YuanfenAttributeDao : public TableDao<YuanfenAttribute> {
public:
	std::optional<YuanfenAttribute> getById(std::int64_t id) const;
};
