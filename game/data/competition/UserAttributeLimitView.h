#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// The next opponent in the league.
struct UserAttributeLimitView {
	std::int64_t userId = 0;
	std::int32_t level = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int64_t totalFightCapacity = 0;
	FIELDS(UserAttributeLimitView, userId, level, teamName, icon, iconBg, totalFightCapacity)
};
