#pragma once

#include <cstdint>

// A team has this many slots for bond stones, counted from 1. No two of them hold stones of the same kind.
constexpr std::int32_t bondSlots = 4;

constexpr bool isBondSlot(std::int64_t index) {
	return index >= 1 && index <= bondSlots;
}
