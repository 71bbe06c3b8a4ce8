#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A bond stone that the player owns.
struct UserYuanfenStone : CachObject {
	static constexpr const char* STATUS_NORMAL = "NORMAL";
	static constexpr const char* STATUS_ACTIVATE = "ACTIVATE";

	std::int64_t id = 0;
	std::int64_t yuanfenStoneId = 0; // its YuanfenStone
	std::string status;
	std::int32_t activeIndex = 0; // the slot of an active one
	FIELDS_APART(UserYuanfenStone)
	ALL_SIGNED()

	bool isActive() const { return status == STATUS_ACTIVATE; }
};
