#pragma once

#include "tools/balance/Client.h"

// Makes the best of the squad: the strongest eleven play, those who promise most are developed, the rest goes.
void coach(Client& client);
