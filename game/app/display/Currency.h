#pragma once

#include "game/data/player/User.h"

#include <cstdint>
#include <string>

// A value that the player collects or spends, by its name in the player's record: docs/values.md lists them all.
struct Currency {
	const char* name;
	const char* sprite;
	const char* textKey;
	std::int64_t User::*amount;

	static const Currency& named(const std::string& name); // throws for an unknown one
};
