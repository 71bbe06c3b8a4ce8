#pragma once

#include "host/Player.h"

#include <cstdint>

// The host's time. Nothing runs in the background: whatever the clock has done meanwhile, the player's next request
// finds energy restored, and a new day, week, month or season begun.

// Brings everything up to date. Runs before each request of a player with a team.
void passTime(Player& player);

// Running numbers of days and weeks. A week begins on Monday.
std::int64_t dayOf(engine::DateTime moment);
std::int64_t weekOf(engine::DateTime moment);
std::int64_t today();
std::int64_t presentDay(const Player& player); // the last that has begun for the player, see `hasBegun`
std::int64_t secondsNow();                     // since the earliest possible date
std::int64_t secondsLeftToday();

// True the first time that a request finds another value, such as a new season.
bool begins(Player& player, const char* name, std::int64_t value);
// True for the first request in a later day, week or month than the last one met. A clock that was ahead and has been
// put right holds nothing up: the next one begins as usual, unless it has begun before.
bool hasBegun(Player& player, const std::string& name, std::int64_t number);
// How many days have begun since the noted one, which becomes today; at least one.
std::int64_t daysSince(Player& player, const std::string& day);

// The clock has been put back by that many seconds. Every moment that a feature has noted moves along, so that nothing
// takes longer than intended. Facts whose names end in "Due" do so by themselves.
struct ClockPutBack : Custom<ClockPutBack, double> {
	using Custom::Custom;
};

// The first request on another date than the last one. If that day has already begun for the player, by a clock that
// was ahead, no Midnight follows.
struct OtherDate : Custom<OtherDate> {
	using Custom::Custom;
};

// The first request of a new week; it comes after that of the day, Midnight.
struct NewWeek : Custom<NewWeek> {
	using Custom::Custom;
};
