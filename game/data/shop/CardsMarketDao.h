#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/shop/CardsMarket.h"

#include <optional>
#include <string>

class CardsMarketDao : public TableDao<CardsMarket> {
public:
	std::optional<CardsMarket> getRecordByType(const std::string& type) const;
};
ACCESS(CardsMarketDao, cardsMarketDao)
