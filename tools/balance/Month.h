#pragma once

#include <cstdint>

// How do players get on who come every day for so many minutes? Plays thirty days of each through the host's own routes,
// with match results as real matches gave them, and prints a line a day: the average of all, and what the day brought the
// first of them.
void playMonth(std::int32_t minutes, std::int32_t players);
