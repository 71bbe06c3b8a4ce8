#pragma once

#include "game/data/club/ConsortiumEverydayReward.h"
#include "game/data/club/ConsortiumReward.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <string>
#include <vector>

class ConsortiumEverydayRewardDao : public TableDao<ConsortiumEverydayReward> {
public:
	std::vector<ConsortiumReward> listByConsortiumCountAndConsortiumId(
		std::int32_t consortiumCount, const std::string& consortiumId) const;
};
