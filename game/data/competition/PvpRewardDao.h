#pragma once

#include "game/data/competition/PvpReward.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class PvpRewardDao : public TableDao<PvpReward> {
public:
	// A row of the mode whose range covers the range asked for.
	std::optional<PvpReward> getRecordByRankAndType(
		std::int64_t beginRank, std::int64_t endRank, const std::string& type) const;
	std::vector<PvpReward> listArenaRewards() const;
};
ACCESS(PvpRewardDao, pvpRewardDao)
