#pragma once

#include "game/data/club/AuctionDataView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class AuctionDataViewDao : public TableDao<AuctionDataView> {
public:
	// The server sends a row without an id for a level that has no auction.
	void receive(Change change, const AuctionDataView& auction) const;
	std::vector<AuctionDataView> listAll() const;
	void deleteByLevel(std::int32_t level) const { remove(level); }
};
ACCESS(AuctionDataViewDao, auctionDataViewDao)
