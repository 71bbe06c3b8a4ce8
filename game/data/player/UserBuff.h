#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <optional>
#include <string>

// A bonus that the player holds for some time or for some matches.
struct UserBuff : CachObject {
	static constexpr const char* SOURCE_EVENT = "EVENT";

	static constexpr const char* TYPE_COIN = "COIN";
	static constexpr const char* TYPE_EXP = "EXP";
	static constexpr const char* TYPE_SHUXING = "SHUXING";   // all attributes
	static constexpr const char* TYPE_LILIANG = "LILIANG";   // strength
	static constexpr const char* TYPE_JIQIAO = "JIQIAO";     // technique
	static constexpr const char* TYPE_MINJIE = "MINJIE";     // agility
	static constexpr const char* TYPE_FANGSHOU = "FANGSHOU"; // defence
	static constexpr const char* TYPE_PUJIU = "PUJIU";       // saves
	static constexpr const char* TYPE_TILI = "TILI";         // physical power
	static constexpr const char* TYPE_SPEED = "SPEED";
	static constexpr const char* TYPE_GOAL_RATE = "GOAL_RATE";
	static constexpr const char* TYPE_FIGHTING_RATE = "FIGHTING_RATE";
	static constexpr const char* TYPE_FATIGUE = "FATIGUE";
	static constexpr const char* TYPE_MY_ENERGY = "MY_ENERGY";
	static constexpr const char* TYPE_ENEMY_ENERGY = "ENEMY_ENERGY";

	std::int64_t id = 0;
	std::string type;
	std::string source;
	std::int64_t userFootballerId = 0; // whom it helps; 0 for the whole team
	double effect = 0;
	std::int32_t buffCount = 0; // uses granted, -1 without limit
	std::int32_t useCount = 0;  // uses spent, -1 without limit
	std::optional<engine::DateTime> beginDateTime;
	std::optional<engine::DateTime> endDateTime;
	std::int64_t linkId = 0; // what granted it
	FIELDS_APART(UserBuff)
	ALL_SIGNED()

	float effectValue() const { return static_cast<float>(effect); }
};
