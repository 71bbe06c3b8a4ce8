#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// The opponent in a match against the computer, as introduced on the screen before it.
struct PveAttribute {
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int64_t fightCapacity = 0;
	FIELDS(PveAttribute, teamName, icon, iconBg, fightCapacity)
};
