#pragma once

#include "host/Player.h"

#include <cstdint>

// How often the player has done today what the daily tasks of that `taskType` ask for.
std::int64_t doneToday(const Player& player, std::int32_t taskType);
