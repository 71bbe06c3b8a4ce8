#pragma once

#include "game/data/player/User.h"
#include "game/data/player/VipConfig.h"

// The current player's record; an empty one before the first login.
User currentPlayer();
// What the player's VIP level allows.
VipConfig currentAllowances();
// How far the team has come towards its next level, from 0 to 1.
float levelProgress(const User& user);
