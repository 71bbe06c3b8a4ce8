#include "game/data/squad/FootballerSkillDao.h"

FIELDS_OF(FootballerSkill, id, name, qualityType, triggerCondition, triggerId, effectOneId, effectTwoId, maxLevel)

TABLE(FootballerSkill, .group = TableGroup::GameData, .key = "id")

std::optional<FootballerSkill> FootballerSkillDao::getSkillById(std::int64_t id) const {
	return getCachObject<FootballerSkill>("select * from FootballerSkill where id=?", id);
}

std::optional<FootballerSkillView> FootballerSkillDao::getFootballerSkillById(
	std::int64_t id, std::int32_t level) const {
	return getCachObjectWithoutValidate<FootballerSkillView>(
		"select "
		"fs.*,sla.level,sla.skillId,sla.conditionRange,sla.effectRange,sla.additionConstant,sla.additionPercent,sla."
		"effectDuration,sla.triggerPercent,sla.upgradeGolds,sla.skillBookCount,sla.triggerInterval from "
		"FootballerSkill fs,SkillLevelAttribute sla where fs.id = ? and sla.skillId=fs.id and sla.level=?",
		id, level);
}
