#pragma once

#include "game/data/player/UserBuff.h"
#include "host/Player.h"

// One match or sweep in twelve brings an event: a chat, an offer, a favour, a good mood. The answer tells of it.
void meetEvent(Player& player);

// A good mood has helped in a match: its event shows how many are left.
void useMood(Player& player, const UserBuff& buff);
