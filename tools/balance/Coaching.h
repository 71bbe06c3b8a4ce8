#pragma once

#include "tools/balance/Client.h"

#include <cstdint>
#include <string>

// Makes the best of the squad: the strongest eleven play, the most promising are developed, the rest go.
void coach(Client& client);

// Parts of it on their own:

// The best pieces of equipment go to the best footballers of the team.
void dress(Client& client);
// Trains the ability that counts most in his position, as far as possible.
void trainFully(Client& client, std::int64_t id, const std::string& position);
// A re-roll, kept if it makes him better.
void refine(Client& client, std::int64_t id);
