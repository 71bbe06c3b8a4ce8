#pragma once

#include "game/data/campaign/EndlessTriggerEvent.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class EndlessTriggerEventDao : public TableDao<EndlessTriggerEvent> {
public:
	std::optional<EndlessTriggerEvent> getById(std::int64_t id) const;
};
ACCESS(EndlessTriggerEventDao, endlessTriggerEventDao)
