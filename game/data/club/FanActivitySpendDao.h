#pragma once

#include "game/data/club/FanActivitySpend.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class FanActivitySpendDao : public TableDao<FanActivitySpend> {
public:
	std::vector<FanActivitySpend> listAll() const;
	std::optional<FanActivitySpend> findById(std::int64_t id) const;
};
ACCESS(FanActivitySpendDao, fanActivitySpendDao)
