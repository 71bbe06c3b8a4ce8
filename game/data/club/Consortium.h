#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A sponsor (consortium) of the club.
struct Consortium : CachObject {
	std::int64_t id = 0;
	std::string name; // message key
	std::int32_t unlockBusinessLevel = 0;
	std::int32_t rewardCount = 0;
	std::int64_t exchangePropId = 0; // the Prop it gives for sponsor credit
	std::int32_t exchangePrice = 0;
	FIELDS(Consortium, id, name, unlockBusinessLevel, rewardCount, exchangePropId, exchangePrice)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
