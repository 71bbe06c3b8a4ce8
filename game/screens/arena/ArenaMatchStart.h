#pragma once

struct ArenaStartResponseData;
struct PvpUserWithArena;

// Plays the arena match that the server has begun. Nothing happens where the pitch can't be opened.
void startArenaMatch(const PvpUserWithArena& opponent, const ArenaStartResponseData& match);
