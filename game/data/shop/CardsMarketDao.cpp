#include "game/data/shop/CardsMarketDao.h"

#include "game/data/database/DaoManager.h"

TABLE(CardsMarket, .group = TableGroup::GameData, .indexes = {"marketType"})
ACCESS_OBJECT(CardsMarketDao, cardsMarketDao)

std::optional<CardsMarket> CardsMarketDao::getRecordByType(const std::string& type) const {
	return getCachObject<CardsMarket>("select * from CardsMarket where marketType=?", type);
}
