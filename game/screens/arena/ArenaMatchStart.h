#pragma once

#include <string>

struct ArenaStartResponseData;
struct PvpUserWithArena;

// Plays the arena match that the server has started, unless the pitch can't be opened. `stakes` says what is at stake.
void startArenaMatch(const PvpUserWithArena& opponent, const ArenaStartResponseData& match, const std::string& stakes);
