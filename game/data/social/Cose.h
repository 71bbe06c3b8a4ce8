#pragma once

#include "engine/reflect/Fields.h"

#include <cstddef>
#include <cstdint>
#include <string>

// A line of the chat.
struct Cose {
	static constexpr std::size_t MAX_LENGTH = 30; // of `content`, in characters

	std::int64_t id = 0;
	std::int64_t userId = 0; // who wrote it
	std::int32_t vipLevel = 0;
	std::string nickName;
	std::string content;
	std::string time;
	FIELDS(Cose, id, userId, vipLevel, nickName, content, time)
};
