#pragma once

#include "game/data/club/ConsortiumTask.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class ConsortiumTaskDao : public TableDao<ConsortiumTask> {
public:
	std::optional<ConsortiumTask> getById(std::int64_t id) const;
};
ACCESS(ConsortiumTaskDao, consortiumTaskDao)
