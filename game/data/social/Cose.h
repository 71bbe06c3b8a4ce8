#pragma once

#include "engine/reflect/Fields.h"

#include <cstdint>
#include <string>

// (one chat line of the chat list response.
struct Cose {
	std::int64_t id = 0;
	std::int64_t userId = 0; // the writer
	std::int32_t vipLevel = 0;
	std::string nickName;
	std::string content;
	std::string time; // the time as the server writes it
	FIELDS(Cose, id, userId, vipLevel, nickName, content, time)
};
