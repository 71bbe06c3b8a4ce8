#pragma once

#include "game/data/club/ConsortiumEverydayReward.h"
#include "game/data/club/ConsortiumReward.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <vector>

class ConsortiumEverydayRewardDao : public TableDao<ConsortiumEverydayReward> {
public:
	// What a consortium pays each day to a player who has unlocked that many of them.
	std::vector<ConsortiumReward> listByConsortiumCountAndConsortiumId(
		std::int32_t consortiumCount, std::int64_t consortiumId) const;
};
ACCESS(ConsortiumEverydayRewardDao, consortiumEverydayRewardDao)
