#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/equipment/Equipment.h"

#include <cstdint>
#include <optional>

class EquipmentDao : public TableDao<Equipment> {
public:
	std::optional<Equipment> getById(std::int32_t id) const;
};
ACCESS(EquipmentDao, equipmentDao)
