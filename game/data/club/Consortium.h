#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One consortium (sponsor).
struct Consortium : CachObject {
	std::int64_t id = 0;
	std::string name;                     // message key of the name
	std::int32_t unlockBusinessLevel = 0; // business level from which the consortium is open
	std::int32_t rewardCount = 0;         // number of rewards of the consortium
	std::int64_t exchangePropId = 0;      // the Prop row that can be exchanged
	std::int32_t exchangePrice = 0;       // contribution points needed for the exchange
	FIELDS(Consortium, id, name, unlockBusinessLevel, rewardCount, exchangePropId, exchangePrice)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
