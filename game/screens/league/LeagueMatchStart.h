#pragma once

#include "game/app/Toolkit.h"

#include <cstdint>

// Begins the match against that team, and plays it.
Routine startLeagueMatch(std::int64_t opponentUserId);
