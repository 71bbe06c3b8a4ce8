#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// One task slot of the player's consortium task board.
struct UserConsortiumTask : CachObject {
	std::int64_t id = 0; // row id given by the server
	std::int64_t consortiumTaskId = 0;
	std::int64_t linkId = 0;       // object that the task refers to, as the server sets it
	std::int32_t taskFinished = 0; // progress
	std::int32_t index = 0;
	std::string status; // "REFRESH", "DOING", "COMPLETED" (done, reward waiting), "RECEIVED"
	FIELDS(UserConsortiumTask, id, consortiumTaskId, linkId, taskFinished, index, status)
	ALL_SIGNED()
};
