#include "game/data/squad/SkillLevelAttributeDao.h"

TABLE(SkillLevelAttribute, .group = TableGroup::GameData, .indexes = {"skillId, level"})

std::optional<SkillLevelAttribute> SkillLevelAttributeDao::getSkillAttributeBySkillIdAndLevel(
	std::int64_t skillId, std::int32_t level) const {
	return getCachObject<SkillLevelAttribute>(
		"select * from SkillLevelAttribute where skillId=? and level=?", skillId, level);
}
