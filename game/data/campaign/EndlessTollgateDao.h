#pragma once

#include "game/data/campaign/EndlessTollgate.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class EndlessTollgateDao : public TableDao<EndlessTollgate> {
public:
	// The match start and the result screen.
	std::optional<EndlessTollgate> getById(std::int64_t id) const;
	std::vector<EndlessTollgate> listHaveRewardTollgate() const;
	// The floors from beginIndex up to but not including endIndex, ordered by id.
	std::vector<EndlessTollgate> listBetweenTollgates(std::int32_t beginIndex, std::int32_t endIndex) const;
};
