#pragma once

struct PvpMatchResponseData;

// Plays the ranking match that the server has begun. Nothing happens where the pitch can't be opened.
void startRankMatch(const PvpMatchResponseData& match);
