#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An auction that the player has started; there is one for each level.
struct AuctionDataView : CachObject {
	std::int64_t id = 0;
	std::int32_t auctionLevel = 0;
	std::string endTimeString;
	FIELDS(AuctionDataView, id, auctionLevel, endTimeString)
	ALL_SIGNED()

	AuctionDataView() = default;
	AuctionDataView(std::int32_t auctionLevel, std::int32_t waitSeconds); // starts now

	double getLeftAuctionSecond() const; // negative once it is over
};
