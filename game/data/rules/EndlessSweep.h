#pragma once

#include "game/data/campaign/EndlessSweepCost.h"
#include "game/data/campaign/UserEndless.h"

#include <cstdint>
#include <string>

// A sweep of the endless challenge: it passes every floor from the player's current one up to the highest that may be
// swept for that currency, and takes a minute for each.
struct EndlessSweep {
	std::int32_t highest; // floor
	std::int32_t floors;  // 0 if there is nothing to sweep

	EndlessSweep(const UserEndless& endless, const VipConfig& vip, const std::string& type)
		: highest(
			  type == EndlessSweepCost::GOLD_SWEEP ? endless.getCoinSweepCount(vip) : endless.getCashSweepCount(vip)),
		  floors(endless.currentEndlessIndex < highest ? highest - endless.currentEndlessIndex + 1 : 0) {}

	// Otherwise it is done at once, before the day ends.
	bool endsToday(std::int64_t secondsLeft) const { return floors < minutes(secondsLeft); }
	// Rounded up: each minute costs cash when a sweep is ended early.
	static std::int64_t minutes(std::int64_t seconds) { return (seconds + 59) / 60; }
};
