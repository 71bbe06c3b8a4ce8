#include "game/data/equipment/EquipmentLevelAttributeDao.h"

TABLE(EquipmentLevelAttribute, .group = TableGroup::GameData, .indexes = {"equipId, level"})

std::optional<EquipmentLevelAttribute> EquipmentLevelAttributeDao::getByEquipIdAndLevel(
	std::int64_t equipmentId, std::int64_t level) const {
	return getCachObject<EquipmentLevelAttribute>(
		"select * from EquipmentLevelAttribute where equipId=? and level=?", equipmentId, level);
}
