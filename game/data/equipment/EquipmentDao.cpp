#include "game/data/equipment/EquipmentDao.h"

#include "game/data/database/DaoManager.h"

TABLE(Equipment, .group = TableGroup::GameData, .key = "id")
ACCESS_OBJECT(EquipmentDao, equipmentDao)

std::optional<Equipment> EquipmentDao::getById(std::int32_t id) const {
	return getCachObject<Equipment>("select * from Equipment where id=?", id);
}
