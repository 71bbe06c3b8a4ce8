#pragma once

#include "game/data/club/AuctionDataView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class AuctionDataViewDao : public TableDao<AuctionDataView> {
public:
	using TableDao::insert;
	// The server sends a row without id for a level that has no auction.
	void insert(const std::vector<AuctionDataView>& auctions) const override;
	std::vector<AuctionDataView> listAll() const;
	void deleteByLevel(std::int32_t level) const { remove(level); }
};
ACCESS(AuctionDataViewDao, auctionDataViewDao)
