#pragma once

#include "game/data/competition/UserLeague.h"

#include <cstdint>
#include <string>

// Base UserLeague, then totalFightCapacity (64-bit integer, team power), teamName (text), icon (text), iconBg (text).
struct UserLeagueView : UserLeague {
	std::int64_t totalFightCapacity = 0; // team power
	std::string teamName;
	std::string icon;
	std::string iconBg;
	FIELDS_OVER(UserLeague, UserLeagueView, totalFightCapacity, teamName, icon, iconBg)
};
