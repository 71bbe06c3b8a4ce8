#include "game/data/equipment/EquipmentDao.h"

TABLE(Equipment, .group = TableGroup::GameData, .key = "id")

std::optional<Equipment> EquipmentDao::getById(std::int32_t id) const {
	return getCachObject<Equipment>("select * from Equipment where id=?", id);
}
