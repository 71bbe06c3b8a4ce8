#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/FootballerCard.h"

#include <cstdint>
#include <optional>

class FootballerCardDao : public TableDao<FootballerCard> {
public:
	std::optional<FootballerCard> getById(std::int64_t id) const;
	std::int32_t countAll() const;
};
ACCESS(FootballerCardDao, footballerCardDao)
