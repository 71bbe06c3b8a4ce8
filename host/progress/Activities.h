#pragma once

#include "game/data/activity/Activity.h"
#include "host/Player.h"

#include <cstdint>

// How far a player is in the activities that run now. The game has rows for one as soon as he has opened its page; what
// he did before that counts, too.

// Gives the game its rows of a running activity.
void openActivity(Player& player, const Activity& activity);
// Notes that he was there on a day of a signing-in activity, counted from 1.
void signIntoActivity(Player& player, const Activity& activity, std::int64_t day);
// It comes back another time, and he begins anew. What he has earned and not collected comes by mail.
void forgetActivity(Player& player, const Activity& activity);
