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
std::int64_t presentDay(const Player& player); // the last that has begun for him, as `hasBegun` tells
std::int64_t secondsNow();                     // since the earliest date there is
std::int64_t secondsLeftToday();

// True the first time that a request meets another value of it: another season, say.
bool begins(Player& player, const char* name, std::int64_t value);
// True the first time that a request comes in a later day, week or month than the last one that has begun. When a clock
// that was ahead has been put right, that is the next one.
bool hasBegun(Player& player, const std::string& name, std::int64_t number);
// So many days have begun since the noted one, which becomes today. At Midnight it is one at least.
std::int64_t daysSince(Player& player, const std::string& day);

// The clock has been put back by so many seconds. Whatever a feature has noted as a moment moves along, so that nothing
// takes longer than it was to take. Facts whose names end in "Due" do so by themselves.
struct ClockPutBack : Custom<ClockPutBack, double> {
	using Custom::Custom;
};

// The first request on another date than the last one. That day may have begun for the player before, by a clock that
// was ahead: then no Midnight follows.
struct OtherDate : Custom<OtherDate> {
	using Custom::Custom;
};

// The first request of a new week; it comes after that of the day, Midnight.
struct NewWeek : Custom<NewWeek> {
	using Custom::Custom;
};
