#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// : userId (64-bit integer), level (32-bit integer), teamName (text), icon (text: portrait sprite name), iconBg (text:
// portrait frame sprite name), totalFightCapacity (64-bit integer: team strength).
struct UserAttributeLimitView {
	std::int64_t userId = 0;
	std::int32_t level = 0;
	std::string teamName;
	std::string icon;                    // portrait sprite name
	std::string iconBg;                  // portrait frame sprite name
	std::int64_t totalFightCapacity = 0; // team strength
	FIELDS(UserAttributeLimitView, userId, level, teamName, icon, iconBg, totalFightCapacity)
};
