#include "game/data/club/AuctionDataViewDao.h"

#include "game/data/time/GameTime.h"

TABLE(AuctionDataView, .group = TableGroup::User, .key = "auctionLevel", .receive = &AuctionDataViewDao::receive)

AuctionDataView::AuctionDataView(std::int32_t level, std::int32_t waitSeconds)
	: auctionLevel(level), endTimeString((GameTime::instance().currentTime() + waitSeconds).toText()) {}

double AuctionDataView::getLeftAuctionSecond() const {
	if (endTimeString.empty()) return 0;
	return engine::DateTime::parse(endTimeString) - GameTime::instance().currentTime();
}

void AuctionDataViewDao::receive(Change, const AuctionDataView& auction) const {
	if (auction.id != 0) insert(auction);
}

std::vector<AuctionDataView> AuctionDataViewDao::listAll() const {
	return queryCachObject<AuctionDataView>("select * from AuctionDataView");
}
