#pragma once

#include "game/data/database/TableDao.h"
#include "game/data/equipment/UserEquipment.h"

#include <cstdint>
#include <optional>
#include <string>
#include <vector>

class UserEquipmentDao : public TableDao<UserEquipment> {
public:
	std::optional<UserEquipment> getById(std::int64_t id) const;
	std::vector<UserEquipment> listNormalUserEquipments() const;
	std::vector<UserEquipment> listNormalUserEquipmentsByType(const std::string& equipType) const;
	// The pieces a footballer wears.
	std::vector<UserEquipment> listEquipmentsByFootballer(std::int64_t userFootballerId) const;
	std::optional<UserEquipment> getByFootballerAndType(
		std::int64_t userFootballerId, const std::string& equipType) const;
	// The best-quality piece of that type in the bag (qt WHITE 1 up to ORANGE 6.
	std::optional<UserEquipment> getBestNormalEquipment(const std::string& equipType) const;
};
