#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// A place in the table of the qualifier.
struct LeaguePhaseRankView {
	std::int64_t userId = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int32_t matchIndex = 0; // the next match, from 1
	std::int32_t integral = 0;   // points
	FIELDS(LeaguePhaseRankView, userId, teamName, icon, iconBg, matchIndex, integral)
};
