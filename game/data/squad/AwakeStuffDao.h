#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/AwakeStuff.h"

#include <cstdint>
#include <optional>
#include <string>

class AwakeStuffDao : public TableDao<AwakeStuff> {
public:
	std::optional<AwakeStuff> getAwakeStuffByQualityAndTimes(const std::string& quality, std::int64_t times) const;
};
ACCESS(AwakeStuffDao, awakeStuffDao)
