#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/growth/ExperimentPrice.h"

#include <cstdint>
#include <optional>

class ExperimentPriceDao : public TableDao<ExperimentPrice> {
public:
	std::optional<ExperimentPrice> getRecordById(std::int64_t id) const;
};
ACCESS(ExperimentPriceDao, experimentPriceDao)
