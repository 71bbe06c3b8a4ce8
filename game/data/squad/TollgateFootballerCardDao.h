#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/TollgateFootballerCard.h"

#include <cstdint>
#include <optional>

class TollgateFootballerCardDao : public TableDao<TollgateFootballerCard> {
public:
	std::optional<TollgateFootballerCard> getById(std::int64_t id) const;
};
ACCESS(TollgateFootballerCardDao, tollgateFootballerCardDao)
