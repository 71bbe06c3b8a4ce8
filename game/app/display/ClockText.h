#pragma once

#include "engine/core/Numbers.h"

#include <cstdint>
#include <string>

// The time left. Hours count on beyond a day: "25:01:01".
inline std::string clockText(double seconds) {
	const auto whole = engine::roundToZero<std::int64_t>(seconds);
	return engine::formatText("{0:00}:{1:00}:{2:00}", whole / 3600, whole / 60 % 60, whole % 60);
}
