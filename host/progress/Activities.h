#pragma once

#include "game/data/activity/Activity.h"
#include "host/Player.h"

#include <cstdint>

// How far the player is in the activities that run now. The game gets the rows of one when its page is first opened;
// what was done before that counts, too.

// Gives the game its rows for a running activity.
void openActivity(Player& player, const Activity& activity);
// Notes that the player was there on a day of a signing-in activity, counted from 1.
void signIntoActivity(Player& player, const Activity& activity, std::int64_t day);
// Resets the player's progress, for the activity's next time. What was earned but not collected comes by mail.
void forgetActivity(Player& player, const Activity& activity);
