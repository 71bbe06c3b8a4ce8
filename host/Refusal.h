#pragma once

#include "game/net/VHResponse.h"

#include <exception>
#include <string>

// Thrown by a route that refuses what it was asked for: nothing of the request is kept. The code says whether the
// player reads the text.
struct Refusal : std::exception {
	explicit Refusal(std::string message, std::int32_t code = VHResponse::CODE_FAILED)
		: message(std::move(message)), code(code) {}
	explicit Refusal(std::int32_t code) : code(code) {}

	const char* what() const noexcept override { return message.c_str(); }

	std::string message;
	std::int32_t code;
};

// Refuses unless it holds.
inline void demand(bool holds, const char* message, std::int32_t code = VHResponse::CODE_FAILED) {
	if (!holds) throw Refusal(message, code);
}
