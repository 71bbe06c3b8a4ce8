#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// A friend of the player, or somebody who wants to be one.
struct Friend {
	std::int64_t id = 0;       // of the friendship
	std::int64_t friendId = 0; // the friend
	std::string teamName;
	std::int32_t level = 0;
	std::int32_t vipLevel = 0;
	std::string icon;
	std::string iconBg;
	std::int32_t grade = 0;
	bool todayRankKing = false; // counts as one grade more
	std::int64_t totalFightCapacity = 0;
	bool praise = false;   // was praised today
	bool selected = false; // chosen on the screen
	FIELDS(
		Friend, id, friendId, teamName, level, vipLevel, icon, iconBg, grade, todayRankKing, totalFightCapacity, praise)

	std::int32_t getGrade() const { return todayRankKing ? grade + 1 : grade; }
};
