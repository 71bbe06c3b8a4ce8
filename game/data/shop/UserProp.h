#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One stack of a prop.
struct UserProp : CachObject {
	std::int64_t id = 0;         // the stack's id, assigned by the server
	std::int64_t userId = 0;     // owner's user id
	std::int64_t propId = 0;     // id of the prop in the configuration table Prop
	std::int32_t count = 0;      // number held
	std::string name;            // name key
	std::string des;             // description key
	std::int64_t sellPrice = 0;  // sale price
	bool showInPropList = false; // listed in the prop list screen
	std::string type;            // prop type
	bool canUse = false;         // the prop list shows a use button for the stack
	std::int32_t useLevel = 0;
	FIELDS(UserProp, id, userId, propId, count, name, des, sellPrice, showInPropList, type, canUse, useLevel)
	SIGNED(id, userId, propId, count, name, des, sellPrice, showInPropList, type, canUse, useLevel)
};
