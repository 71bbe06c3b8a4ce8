#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// Something that can happen to the player during the game.
struct Event : CachObject {
	// Every kind except FOOTBALLER has its own table of details.
	static constexpr const char* TYPE_CHAT = "CHAT";
	static constexpr const char* TYPE_BUY = "BUY";
	static constexpr const char* TYPE_EXCHANGE = "EXCHANGE";
	static constexpr const char* TYPE_TASK = "TASK";
	static constexpr const char* TYPE_FOOTBALLER = "FOOTBALLER";
	static constexpr const char* TYPE_BUFF = "BUFF";

	std::int64_t id = 0;
	std::string name; // message key
	std::string type;
	std::int64_t rewardId = 0;
	std::int32_t target = 0; // how often it has to be done
	FIELDS(Event, id, name, type, rewardId, target)
	ALL_SIGNED()

	std::string localizedName() const { return localized(name); }
};
