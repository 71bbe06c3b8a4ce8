#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One bond stone owned by the player.
struct UserYuanfenStone : CachObject {
	std::int64_t id = 0;             // the owned stone's id, assigned by the server
	std::int64_t yuanfenStoneId = 0; // id of the stone in the configuration table YuanfenStone
	std::string status;              // "NORMAL"
	std::int32_t activeIndex = 0;    // the bond slot of an activated stone
	FIELDS(UserYuanfenStone, id, yuanfenStoneId, status, activeIndex)
	SIGNED(id, yuanfenStoneId, status, activeIndex)
};
