#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/BuyTimesCost.h"

#include <cstdint>
#include <optional>
#include <string>

class BuyTimesCostDao : public TableDao<BuyTimesCost> {
public:
	// The step that applies to that purchase of the day, counted from 1.
	std::optional<BuyTimesCost> getRecordByTypeAndTime(const std::string& type, std::int32_t time) const;
};
ACCESS(BuyTimesCostDao, buyTimesCostDao)
