#pragma once

#include <algorithm>
#include <cstdint>

// How many single senior recruits are left until the next one that is sure to be orange: the first comes after `first`,
// the others `period` apart. `done` counts those the player has made.
constexpr std::int32_t recruitsToNextOrange(std::int32_t done, std::int32_t first, std::int32_t period) {
	if (done < first) return first - done;
	period = std::max(period, 1);
	return period - (done - first) % period;
}
