#pragma once

#include <cstdint>

// How do players get on who play for that many minutes every day? Plays thirty days of each through the host's own
// routes, with results like those of real matches, and prints a line per day: the average of all, and what the day
// brought the first of them.
void playMonth(std::int32_t minutes, std::int32_t players);
