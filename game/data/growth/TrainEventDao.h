#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/TrainEvent.h"

#include <cstdint>
#include <optional>

class TrainEventDao : public TableDao<TrainEvent> {
public:
	std::optional<TrainEvent> getById(std::int64_t id) const;
};
ACCESS(TrainEventDao, trainEventDao)
