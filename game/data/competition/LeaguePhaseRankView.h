#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// One line of the qualifier ranking: userId (64-bit integer), teamName (text), icon (text), iconBg (text), matchIndex
// (32-bit integer), integral (32-bit integer).
struct LeaguePhaseRankView {
	std::int64_t userId = 0;
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int32_t matchIndex = 0;
	std::int32_t integral = 0;
	FIELDS(LeaguePhaseRankView, userId, teamName, icon, iconBg, matchIndex, integral)
};
