#pragma once

#include "game/data/campaign/EndlessTollgate.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>
#include <vector>

class EndlessTollgateDao : public TableDao<EndlessTollgate> {
public:
	std::optional<EndlessTollgate> getByIndex(std::int64_t index) const;
	std::optional<EndlessTollgate> getById(std::int64_t id) const;
	std::vector<EndlessTollgate> listHaveRewardTollgate() const;
	// From `beginIndex` up to the floor before `endIndex`.
	std::vector<EndlessTollgate> listBetweenTollgates(std::int32_t beginIndex, std::int32_t endIndex) const;
};
ACCESS(EndlessTollgateDao, endlessTollgateDao)
