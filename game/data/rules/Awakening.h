#pragma once

#include <cstdint>

// What an awakening adds to one attribute. `level` is the level cap that the footballer has reached, `base` the card's
// value at level 1 and `growth` what each level adds. Both divisions drop their remainder, one after the other.
constexpr std::int64_t awakeningGain(std::int64_t level, std::int64_t base, std::int64_t growth, std::int64_t divisor) {
	return divisor == 0 ? 0 : level * (base + growth * (level - 1)) / 100 / divisor;
}
