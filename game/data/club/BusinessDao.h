#pragma once

#include "game/data/club/Business.h"
#include "game/data/database/TableDao.h"

#include <cstdint>
#include <optional>

class BusinessDao : public TableDao<Business> {
public:
	std::optional<Business> getCurrentBusiness(std::int32_t businessLevel) const;
};
ACCESS(BusinessDao, businessDao)
