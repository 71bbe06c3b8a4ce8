#pragma once

#include "game/data/player/ZhiliaoRecord.h"

class Player;

// Today's healing hours, each good for one healing, and whether it is time for one now.
ZhiliaoRecord healingToday(const Player& player);
