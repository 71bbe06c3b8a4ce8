#pragma once

#include "game/data/campaign/EndlessSweepCost.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>

class EndlessSweepCostDao : public TableDao<EndlessSweepCost> {
public:
	// An exact match of the count, no nearest tier.
	std::optional<EndlessSweepCost> getRecordByTypeAndTollgateCount(const std::string& type, std::int32_t count) const;
};
ACCESS(EndlessSweepCostDao, endlessSweepCostDao)
