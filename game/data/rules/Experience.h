#pragma once

#include "engine/core/Numbers.h"

#include <cstdint>

// The experience that a footballer gives when fed to another: half of what it has gained and what its card is worth.
inline std::int64_t fedExperience(std::int64_t totalExp, std::int64_t baseExp) {
	return engine::roundNearest<std::int64_t>(static_cast<double>(totalExp) * 0.5 + static_cast<double>(baseExp));
}
