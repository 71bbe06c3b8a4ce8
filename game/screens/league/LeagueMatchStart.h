#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// Starts a match against the given team, and plays it.
Routine startLeagueMatch(std::int64_t opponentUserId);
