#pragma once

#include "game/data/player/User.h"
#include "game/data/player/VipConfig.h"

// Who plays, for those who can do with an empty record before the first login.
User currentPlayer();
// What his VIP level allows.
VipConfig currentAllowances();
// How far the team has come towards its next level, from 0 to 1.
float levelProgress(const User& user);
