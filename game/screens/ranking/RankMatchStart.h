#pragma once

struct PvpMatchResponseData;

// Plays the ranking match that the server has started. Does nothing if the pitch can't be opened.
void startRankMatch(const PvpMatchResponseData& match);
