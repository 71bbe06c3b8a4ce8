#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One running auction of the player, by auction level.
struct AuctionDataView : CachObject {
	std::int64_t id = 0; // row id given by the server
	std::int32_t auctionLevel = 0;
	std::string endTimeString; // end of the auction, written "yyyy-MM-dd HH
	FIELDS(AuctionDataView, id, auctionLevel, endTimeString)
	ALL_SIGNED()
};
