#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/DevilTrain.h"

#include <cstdint>
#include <optional>
#include <vector>

class DevilTrainDao : public TableDao<DevilTrain> {
public:
	std::optional<DevilTrain> findById(std::int64_t id) const;
	std::vector<DevilTrain> listAll() const;
	std::int32_t countAll() const { return static_cast<std::int32_t>(listAll().size()); }
};
ACCESS(DevilTrainDao, devilTrainDao)
