#pragma once

#include "game/data/club/Auction.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class AuctionDao : public TableDao<Auction> {
public:
	std::optional<Auction> getByLevel(std::int32_t level) const;
	std::vector<Auction> listAll() const;
};
ACCESS(AuctionDao, auctionDao)
