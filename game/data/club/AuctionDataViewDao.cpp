#include "game/data/club/AuctionDataViewDao.h"

#include "game/data/database/DaoManager.h"

TABLE(AuctionDataView, .group = TableGroup::User)
ACCESS_OBJECT(AuctionDataViewDao, auctionDataViewDao)

void AuctionDataViewDao::deleteByLevel(std::int32_t level) const {
	execute("delete from AuctionDataView where auctionLevel=?", level);
}

std::vector<AuctionDataView> AuctionDataViewDao::listAll() const {
	return queryCachObject<AuctionDataView>("select * from AuctionDataView");
}
