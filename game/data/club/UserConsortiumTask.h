#pragma once

#include "game/data/database/CachObject.h"

#include <cstdint>
#include <string>

// A task on the board of the sponsors.
struct UserConsortiumTask : CachObject {
	static constexpr const char* FINISHED_STATUS = "COMPLETED";
	static constexpr const char* RECEIVED_STATUS = "RECEIVED";

	std::int64_t id = 0;
	std::int64_t consortiumTaskId = 0;
	std::int64_t linkId = 0;       // what it is about
	std::int32_t taskFinished = 0; // progress so far
	std::int32_t index = 0;        // its place on the board
	std::string status;            // "REFRESH" (offered), "DOING", "COMPLETED" or "RECEIVED"
	FIELDS(UserConsortiumTask, id, consortiumTaskId, linkId, taskFinished, index, status)
	ALL_SIGNED()

	bool isProcessing() const { return taskFinished > 0 && status != RECEIVED_STATUS; }
};
