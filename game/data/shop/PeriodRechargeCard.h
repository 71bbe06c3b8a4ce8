#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A card, bought with money, that brings cash at once and every day for some time.
struct PeriodRechargeCard : CachObject {
	std::int64_t id = 0;
	std::int32_t price = 0; // in hundredths
	std::int32_t firstAmount = 0;
	std::int32_t everyAmount = 0;
	std::int32_t totalDays = 0;
	std::string desc;
	std::string productId; // in the phone's store
	FIELDS(PeriodRechargeCard, id, price, firstAmount, everyAmount, totalDays, desc, productId)
	ALL_SIGNED()
};
