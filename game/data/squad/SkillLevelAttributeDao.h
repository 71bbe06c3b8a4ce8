#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/squad/SkillLevelAttribute.h"

#include <cstdint>
#include <optional>

class SkillLevelAttributeDao : public TableDao<SkillLevelAttribute> {
public:
	std::optional<SkillLevelAttribute> getSkillAttributeBySkillIdAndLevel(
		std::int64_t skillId, std::int32_t level) const;
};
ACCESS(SkillLevelAttributeDao, skillLevelAttributeDao)
