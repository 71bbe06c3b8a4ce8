#pragma once

#include "game/data/club/Consortium.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class ConsortiumDao : public TableDao<Consortium> {
public:
	std::vector<Consortium> listAll() const;
	// The consortiums open at the given level.
	std::vector<Consortium> listByUnlockBusinessLevel(std::int32_t unlockBusinessLevel) const;
};
ACCESS(ConsortiumDao, consortiumDao)
