#pragma once

#include "host/Player.h"

#include <cstdint>
#include <string>

// What another manager is to the player: "FRIEND", "ASKED" while he thinks a request over, else nothing.
std::string friendshipWith(const Player& player, std::int64_t managerId);
