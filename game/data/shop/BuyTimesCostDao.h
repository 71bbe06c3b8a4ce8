#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/BuyTimesCost.h"

#include <cstdint>
#include <optional>
#include <string>

class BuyTimesCostDao : public TableDao<BuyTimesCost> {
public:
	// See Algorithms.
	std::optional<BuyTimesCost> getRecordByTypeAndTime(const std::string& type, std::int32_t time) const;
};
