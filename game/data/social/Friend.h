#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// (wire record of the friend list and friend request responses.
struct Friend {
	std::int64_t id = 0;       // id of the friendship or request
	std::int64_t friendId = 0; // the friend's player id (opens the friend's detail screen)
	std::string teamName;      // the friend's team name
	std::int32_t level = 0;    // team level
	std::int32_t vipLevel = 0;
	std::string icon;                    // portrait sprite name
	std::string iconBg;                  // portrait frame sprite name
	std::int32_t grade = 0;              // ranking grade, shown as a badge with stars
	bool todayRankKing = false;          // raises the shown grade by one
	std::int64_t totalFightCapacity = 0; // team strength
	bool praise = false;                 // already praised
	bool selected = false;               // chosen on the screen; no column and not sent
	FIELDS(
		Friend, id, friendId, teamName, level, vipLevel, icon, iconBg, grade, todayRankKing, totalFightCapacity, praise)
};
