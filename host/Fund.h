#pragma once

#include "game/data/shop/GrowthFund.h"

class Player;

// The growth fund as it stands for the player: with all who have bought it so far.
GrowthFund growthFund(const Player& player);
