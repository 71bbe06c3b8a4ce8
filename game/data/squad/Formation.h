#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A way to line up, with what it gives to everybody on the pitch.
struct Formation : CachObject {
	std::int32_t id = 0;
	std::string name; // defenders, midfielders, forwards: "4-4-2"
	std::string desc; // unused
	// In percent: physical power, technique, strength, agility, defence, saves.
	std::int32_t bodyAdd = 0;
	std::int32_t skillAdd = 0;
	std::int32_t powerAdd = 0;
	std::int32_t speedAdd = 0;
	std::int32_t defenseAdd = 0;
	std::int32_t saveAdd = 0;
	std::int32_t unlockLevel = 0; // team level
	FIELDS_APART(Formation)
	ALL_SIGNED()

	// The same as fractions.
	float currentTili() const { return fraction(bodyAdd); }
	float currentJiqiao() const { return fraction(skillAdd); }
	float currentLiliang() const { return fraction(powerAdd); }
	float currentMinjie() const { return fraction(speedAdd); }
	float currentFangshou() const { return fraction(defenseAdd); }
	float currentPujiu() const { return fraction(saveAdd); }

private:
	static float fraction(std::int32_t percent) { return static_cast<float>(percent) / 100; }
};
