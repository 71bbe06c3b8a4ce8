#pragma once

#include "host/Player.h"

#include <cstdint>
#include <string>

// Tell the activities of a type that run what the player has done: their steps up to there can be received. It counts
// before he has looked at their pages, too.
void countForActivities(Player& player, const std::string& type, std::int64_t amount);
void reachForActivities(Player& player, const std::string& type, std::int64_t value); // the highest value counts

// Opens an activity for the player: from now on his game has its steps.
void openActivity(Player& player, std::int64_t activityId);
