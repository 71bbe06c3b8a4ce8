#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One equipment piece owned by the player.
struct UserEquipment : CachObject {
	std::int64_t id = 0;            // the piece's id, assigned by the server
	std::int64_t userId = 0;        // owner's user id
	std::int64_t equipId = 0;       // id of the piece in the configuration table Equipment
	std::int64_t footballerId = 0;  // the owned footballer that wears the piece
	std::string name;               // name key
	std::string qualityType;        // quality, "WHITE", "GREEN", "BLUE", "RED", "PURPLE" or "ORANGE"
	std::string equipType;          // "UNIFORM", "SHOE" or "ACCESSORY"
	std::string status;             // "NORMAL"
	std::int32_t maxLevel = 0;      // highest strengthening level
	std::int32_t currentLevel = 0;  // current strengthening level
	std::int64_t physicalPower = 0; // physical power the piece adds
	std::int64_t strength = 0;      // strength the piece adds
	std::int64_t defense = 0;       // defense the piece adds
	std::int64_t agility = 0;       // agility the piece adds
	std::int64_t technique = 0;     // technique the piece adds
	std::int64_t fighting = 0;      // fighting the piece adds
	std::int64_t sellPrice = 0;     // coins the piece sells for
	FIELDS(UserEquipment, id, userId, equipId, footballerId, name, qualityType, equipType, status, maxLevel,
		currentLevel, physicalPower, strength, defense, agility, technique, fighting, sellPrice)
	SIGNED(id, userId, equipId, footballerId, name, qualityType, equipType, status, maxLevel, currentLevel,
		physicalPower, strength, defense, agility, technique, fighting, sellPrice)
};
