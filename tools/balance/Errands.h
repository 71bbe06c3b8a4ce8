#pragma once

#include "tools/balance/Client.h"

// Spends the pocket money, and collects everything that waits for the player, who has played for `minutesToday`.
void receivePresents(Client& client, double minutesToday);
// Spends what the player has earned, on the most important things first.
void goShopping(Client& client);
