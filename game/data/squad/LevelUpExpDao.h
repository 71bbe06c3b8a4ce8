#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/LevelUpExp.h"

#include <cstdint>
#include <optional>
#include <string>

class LevelUpExpDao : public TableDao<LevelUpExp> {
public:
	std::optional<LevelUpExp> getlevelUpExpByQualityTypeAndLevel(
		const std::string& qualityType, std::int64_t level) const;
	std::optional<LevelUpExp> getlevelUpExpByQualityTypeAndExp(const std::string& qualityType, std::int64_t exp) const;
};
ACCESS(LevelUpExpDao, levelUpExpDao)
