#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// Thanks or praise from a friend.
struct FriendMessage {
	std::int64_t id = 0;
	std::string teamName;
	std::int32_t index = 0;
	FIELDS(FriendMessage, id, teamName, index)
};
