#pragma once

#include "engine/core/Routine.h"

#include <cstdint>
#include <functional>

namespace zuqiu {

// Counts from 0 to 1 and shows each part on the way. A frame counts as a hundredth of a second of `duration`.
engine::Routine countUp(float duration, std::function<void(float part)> show);

// A number that grows from `base` by `target`, as it is at this part of the way.
std::int64_t increaseLabel(float part, std::int64_t target, std::int64_t base);

} // namespace zuqiu
