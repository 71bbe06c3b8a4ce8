#pragma once

#include "game/data/task/UserDailyTaskReward.h"
#include "host/Player.h"

#include <array>
#include <cstdint>

// How often the player has done today what the daily tasks of that `taskType` ask for.
std::int64_t doneToday(const Player& player, std::int32_t taskType);

// The states of the eleven boxes, in their order.
std::array<std::int32_t*, UserDailyTaskReward::MAX_REWARD_SIZE> boxesOf(UserDailyTaskReward& row);
