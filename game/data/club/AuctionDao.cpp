#include "game/data/club/AuctionDao.h"

TABLE(Auction, .group = TableGroup::GameData, .indexes = {"level"})

std::optional<Auction> AuctionDao::getByLevel(std::int32_t level) const {
	return getCachObject<Auction>("select * from Auction where level=?", level);
}

std::vector<Auction> AuctionDao::listAll() const {
	return queryCachObject<Auction>("select * from Auction order by level asc");
}
