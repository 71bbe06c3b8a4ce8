#include "game/data/shop/CardsMarketDao.h"

TABLE(CardsMarket, .group = TableGroup::GameData, .indexes = {"marketType"})

std::optional<CardsMarket> CardsMarketDao::getRecordByType(const std::string& type) const {
	return getCachObject<CardsMarket>("select * from CardsMarket where marketType=?", type);
}
