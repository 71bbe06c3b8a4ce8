#pragma once

#include "engine/core/Routine.h"

#include <cstdint>
#include <functional>

namespace zuqiu {

// Counts from 0 to 1 in so many seconds, a hundredth of a second a frame, and shows each part on the way.
engine::Routine countUp(float duration, std::function<void(float part)> show);

// A number that grows by `target` on top of `base`, as it stands at that part of the way.
std::int64_t increaseLabel(float part, std::int64_t target, std::int64_t base);

} // namespace zuqiu
