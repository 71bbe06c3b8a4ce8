#pragma once

#include "game/data/shop/GrowthFund.h"

class Player;

// The growth fund as the player sees it, with the number of all its buyers so far.
GrowthFund growthFund(const Player& player);
