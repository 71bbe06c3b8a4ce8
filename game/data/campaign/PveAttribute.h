#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// The opponent's team card of a PvE match, built by the match input from a legend or endless tollgate.
struct PveAttribute {
	std::string teamName;           // the tollgate's localizedTeamName
	std::string icon;               // the tollgate's icon
	std::string iconBg;             // the tollgate's iconBg
	std::int64_t fightCapacity = 0; // the tollgate's fightCapacity
	FIELDS(PveAttribute, teamName, icon, iconBg, fightCapacity)
};
