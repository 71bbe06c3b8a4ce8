#pragma once

#include "game/data/bond/YuanfenConfig.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class YuanfenConfigDao : public TableDao<YuanfenConfig> {
public:
	std::optional<YuanfenConfig> getByQuality(std::int32_t quality) const;
	std::vector<YuanfenConfig> listAll() const;
};
ACCESS(YuanfenConfigDao, yuanfenConfigDao)
