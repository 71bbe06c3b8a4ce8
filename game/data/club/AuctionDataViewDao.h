#pragma once

#include "game/data/club/AuctionDataView.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class AuctionDataViewDao : public TableDao<AuctionDataView> {
public:
	void deleteByLevel(std::int32_t level) const;
	std::vector<AuctionDataView> listAll() const;
};
