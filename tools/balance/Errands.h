#pragma once

#include "tools/balance/Client.h"

// Spends the pocket money, and fetches all that waits for the player. `minutesToday` is how long he has played.
void receivePresents(Client& client, double minutesToday);
// Spends what he has earned, the more important first.
void goShopping(Client& client);
