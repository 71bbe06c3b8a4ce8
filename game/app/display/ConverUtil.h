#pragma once

#include "engine/core/Numbers.h"

#include <algorithm>
#include <cstdint>
#include <limits>
#include <string>

// Reads the small numbers that labels show.
class ConverUtil {
public:
	static std::int32_t toInt(const std::string& text) {
		constexpr std::int32_t least = std::numeric_limits<std::int16_t>::min();
		constexpr std::int32_t most = std::numeric_limits<std::int16_t>::max();
		return std::clamp(engine::toInt32(text), least, most);
	}
};
