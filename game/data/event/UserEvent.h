#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// An event that has happened to the player.
struct UserEvent : CachObject {
	static constexpr const char* STATUS_CREATE = "CREATED";
	static constexpr const char* STATUS_FINISHED = "FINISHED"; // its reward is waiting
	static constexpr const char* STATUS_EXPIRED = "EXPIRED";
	static constexpr const char* STATUS_RECEIVED = "RECEIVED";

	std::int64_t id = 0;
	std::int64_t eventId = 0;
	std::string type;
	std::string status;
	std::int32_t targetCount = 0;  // how often it has to be done
	std::int32_t currentCount = 0; // how often it was done
	engine::DateTime expireDateTime;
	FIELDS_APART(UserEvent)
	ALL_SIGNED()

	bool isFinished() const { return status == STATUS_FINISHED; }
};
