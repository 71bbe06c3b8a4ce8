#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One kind of prop (consumable item) of the game.
struct Prop : CachObject {
	std::int64_t id = 0;
	std::string name;           // message key of the name
	std::string des;            // message key of the description
	std::int64_t sellPrice = 0; // sale value (the auction screens read it)
	bool showInPropList = false;
	std::int64_t rewardId = 0; // the reward (Reward table) whose details show what the prop gives
	std::string type;          // prop type, one of the named values below
	bool canUse = false;       // whether the prop can be used
	std::int32_t useLevel = 0; // level from which the prop can be used
	std::int64_t iconId = 0;   // number of the icon image
	FIELDS(Prop, id, name, des, sellPrice, showInPropList, rewardId, type, canUse, useLevel, iconId)
	ALL_SIGNED()
};
