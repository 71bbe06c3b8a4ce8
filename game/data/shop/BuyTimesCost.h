#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One step of a price ladder: from the time-th purchase of the day of one kind on, each purchase costs price.
struct BuyTimesCost : CachObject {
	std::int64_t id = 0;
	std::int32_t time = 0;
	std::int32_t price = 0; // price of one purchase on this step (cash, or the currency of the article)
	std::string type;       // the kind of purchase (see the kinds table)
	FIELDS(BuyTimesCost, id, time, price, type)
	ALL_SIGNED()
};
