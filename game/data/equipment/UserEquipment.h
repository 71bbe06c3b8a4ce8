#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A piece of equipment that the player owns.
struct UserEquipment : CachObject {
	static constexpr const char* EQUIP_TYPE_UNIFORM = "UNIFORM";
	static constexpr const char* EQUIP_TYPE_SHOE = "SHOE";
	static constexpr const char* EQUIP_TYPE_ACCESSORY = "ACCESSORY";

	std::int64_t id = 0;
	std::int64_t userId = 0;
	std::int64_t equipId = 0;      // its Equipment
	std::int64_t footballerId = 0; // the UserFootballer that wears it, 0 in the bag
	std::string name;              // message key
	std::string qualityType;
	std::string equipType;
	std::string status; // "NORMAL" in the bag, "WIELD" worn
	std::int32_t maxLevel = 0;
	std::int32_t currentLevel = 0;
	std::int64_t physicalPower = 0; // what it adds to its wearer, like the five below
	std::int64_t strength = 0;
	std::int64_t defense = 0;
	std::int64_t agility = 0;
	std::int64_t technique = 0;
	std::int64_t fighting = 0;
	std::int64_t sellPrice = 0;
	FIELDS_APART(UserEquipment)
	ALL_SIGNED()

	bool isWorn() const { return status == "WIELD"; }
	std::int64_t allAdd() const { return physicalPower + strength + defense + agility + technique + fighting; }
	std::string localizedName() const { return localized(name); }
};
