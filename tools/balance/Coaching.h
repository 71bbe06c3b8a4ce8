#pragma once

#include "tools/balance/Client.h"

#include <cstdint>
#include <string>

// Makes the best of the squad: the strongest eleven play, those who promise most are developed, the rest goes.
void coach(Client& client);

// Some of it alone:

// The best pieces of equipment go to the best footballers of the team.
void dress(Client& client);
// Trains the ability that counts most in his position, as far as it goes.
void trainFully(Client& client, std::int64_t id, const std::string& position);
// A re-roll, which is kept where it makes him better.
void refine(Client& client, std::int64_t id);
