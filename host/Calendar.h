#pragma once

#include "host/Player.h"

#include <cstdint>

// The host's time. Nothing runs in the background: whatever the clock has done meanwhile, the player's next request
// finds his powers grown, and a new day, week, month or season begun.

// Brings everything up to date. Runs before each request of a player with a team.
void passTime(Player& player);

// Days and weeks, counted on. A week begins on Monday.
std::int64_t dayOf(engine::DateTime moment);
std::int64_t weekOf(engine::DateTime moment);
std::int64_t today();
std::int64_t secondsNow(); // since the earliest date there is
std::int64_t secondsLeftToday();

// True the first time that a request meets another value of it: another week, say.
bool begins(Player& player, const char* name, std::int64_t value);

// The first request of a new week; it comes after that of the day, Midnight.
struct NewWeek : Custom<NewWeek> {
	using Custom::Custom;
};
