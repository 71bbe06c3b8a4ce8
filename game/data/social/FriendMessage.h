#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// (wire record of the friend message list.
struct FriendMessage {
	std::int64_t id = 0;
	std::string teamName;
	std::int32_t index = 0;
	FIELDS(FriendMessage, id, teamName, index)
};
