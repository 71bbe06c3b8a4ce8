#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/IllustratedHandbook.h"

#include <cstdint>

class IllustratedHandbookDao : public TableDao<IllustratedHandbook> {
public:
	// Number of collected cards.
	std::int32_t countAll() const;
};
