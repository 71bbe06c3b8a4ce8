#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>

// One re-roll proposal, carried by the server's re-roll answer.
struct UserRollRecord {
	std::int64_t id = 0; // the proposal's id, sent back when the player accepts or rejects it
	std::int64_t userId = 0;
	std::int64_t userFootballerId = 0;
	std::int32_t physicalPower = 0;
	FIELDS(UserRollRecord, id, userId, userFootballerId, physicalPower)
};
