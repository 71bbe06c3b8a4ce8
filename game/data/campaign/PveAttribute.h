#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// The opponent of a match against the computer, as the screen before it names him.
struct PveAttribute {
	std::string teamName;
	std::string icon;
	std::string iconBg;
	std::int64_t fightCapacity = 0;
	FIELDS(PveAttribute, teamName, icon, iconBg, fightCapacity)
};
