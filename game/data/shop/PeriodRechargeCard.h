#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A periodic card: one payment credits cash at once and then every day for a number of days.
struct PeriodRechargeCard : CachObject {
	std::int64_t id = 0;
	std::int32_t price = 0;       // price in hundredths of the display currency unit
	std::int32_t firstAmount = 0; // cash credited at purchase
	std::int32_t everyAmount = 0; // cash credited each day
	std::int32_t totalDays = 0;   // number of days of the card
	std::string desc;             // description, handed to the payment channel with a purchase of the card
	std::string productId;        // the store's product identifier of the card, handed to the payment channel
	FIELDS(PeriodRechargeCard, id, price, firstAmount, everyAmount, totalDays, desc, productId)
	ALL_SIGNED()
};
