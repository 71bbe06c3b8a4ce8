#pragma once

#include <string>

struct ArenaStartResponseData;
struct PvpUserWithArena;

// Plays the arena match that the server has begun; `stakes` tells what it is about. Nothing happens where the pitch can't
// be opened.
void startArenaMatch(const PvpUserWithArena& opponent, const ArenaStartResponseData& match, const std::string& stakes);
