#pragma once

#include "game/data/player/UserBuff.h"
#include "host/Player.h"

// One match or sweep in twelve brings an event: a chat, an offer, a favour, a good mood. The answer carries it.
void meetEvent(Player& player);

// Counts a match in which a good mood has helped; its event shows how many are left.
void useMood(Player& player, const UserBuff& buff);
