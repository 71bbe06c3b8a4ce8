#pragma once

#include "game/data/equipment/UserEquipment.h"
#include "game/data/squad/UserFootballer.h"

#include <vector>

// An owned footballer on the equipment screen, with what it wears.
struct UserFootballer4Equipment : UserFootballer {
	bool selected = false; // chosen on the screen
	std::optional<UserEquipment> uniform;
	std::optional<UserEquipment> shoe;
	std::optional<UserEquipment> accessory;
	FIELDS_OVER(UserFootballer, UserFootballer4Equipment)

	void initEquipment(const std::vector<UserEquipment>& worn);
};
