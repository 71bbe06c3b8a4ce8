#pragma once

#include "game/data/campaign/EndlessSweepCost.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>

class EndlessSweepCostDao : public TableDao<EndlessSweepCost> {
public:
	// Matches the count exactly, not the nearest tier.
	std::optional<EndlessSweepCost> getRecordByTypeAndTollgateCount(const std::string& type, std::int32_t count) const;
};
ACCESS(EndlessSweepCostDao, endlessSweepCostDao)
