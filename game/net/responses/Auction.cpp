#include "game/net/responses/Auction.h"

#include "game/data/time/GameTime.h"

double AuctionData::getLeftSeconds() const {
	const auto end = engine::DateTime::parse(endTimeString);
	return end ? end - GameTime::instance().currentTime() : 0;
}
