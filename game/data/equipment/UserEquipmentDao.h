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

	// The bag: uniforms, shoes, then accessories, the best of each first.
	std::vector<UserEquipment> listNormalUserEquipments() const;
	std::vector<UserEquipment> listNormalUserEquipmentsByType(const std::string& equipType) const;
	// The piece of the best quality.
	std::optional<UserEquipment> getBestNormalEquipment(const std::string& equipType) const;

	// What a footballer wears.
	std::vector<UserEquipment> listEquipmentsByFootballer(std::int64_t userFootballerId) const;
	std::optional<UserEquipment> getByFootballerAndType(
		std::int64_t userFootballerId, const std::string& equipType) const;
};
ACCESS(UserEquipmentDao, userEquipmentDao)
