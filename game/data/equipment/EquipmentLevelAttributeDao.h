#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/equipment/EquipmentLevelAttribute.h"

#include <cstdint>
#include <optional>

class EquipmentLevelAttributeDao : public TableDao<EquipmentLevelAttribute> {
public:
	std::optional<EquipmentLevelAttribute> getByEquipIdAndLevel(std::int64_t equipmentId, std::int64_t level) const;
};
ACCESS(EquipmentLevelAttributeDao, equipmentLevelAttributeDao)
