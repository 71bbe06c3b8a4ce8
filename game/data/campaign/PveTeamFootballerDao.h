#pragma once

#include "game/data/campaign/PveTeamFootballer.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class PveTeamFootballerDao : public TableDao<PveTeamFootballer> {
public:
	std::vector<PveTeamFootballer> getFootballersByTollgateId(std::int64_t tollgateId) const;
};
ACCESS(PveTeamFootballerDao, pveTeamFootballerDao)
