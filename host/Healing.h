#pragma once

#include "game/data/player/ZhiliaoRecord.h"

class Player;

// The hours of today in which the team can be healed, each once, and whether that is now.
ZhiliaoRecord healingToday(const Player& player);
