#pragma once

#include "engine/core/DateTime.h"
#include "game/data/database/CachObject.h"

#include <cstdint>
#include <optional>
#include <string>

// One buff held by the player.
struct UserBuff : CachObject {
	std::int64_t id = 0;                           // the buff's id, assigned by the server
	std::string type;                              // buff type, one of the type values below
	std::string source;                            // where the buff comes from
	std::int64_t userFootballerId = 0;             // the owned footballer the buff applies to
	double effect = 0;                             // size of the effect
	std::int32_t buffCount = 0;                    // uses granted
	std::int32_t useCount = 0;                     // uses spent
	std::optional<engine::DateTime> beginDateTime; // start of validity
	std::optional<engine::DateTime> endDateTime;   // end of validity
	std::int64_t linkId = 0;                       // id of the object that granted the buff (with type
	FIELDS(
		UserBuff, id, type, source, userFootballerId, effect, buffCount, useCount, beginDateTime, endDateTime, linkId)
	SIGNED(id, type, source, userFootballerId, effect, buffCount, useCount, beginDateTime, endDateTime, linkId)
};
