#pragma once

#include "engine/core/Vector.h"

// What the colour of a text means, on every screen alike. Layouts use the same ones (docs/layouts.md).
namespace TextColors {

constexpr engine::Color rgb(int code) {
	return {float(code >> 16 & 255) / 255, float(code >> 8 & 255) / 255, float(code & 255) / 255};
}

inline constexpr engine::Color usual = rgb(0xF4F7FB);
inline constexpr engine::Color explains = rgb(0x9FB6CC);
inline constexpr engine::Color counts = rgb(0xFFC93C);
inline constexpr engine::Color gain = rgb(0x7BE08C); // also for enough
inline constexpr engine::Color loss = rgb(0xFF6B63); // also for too little
inline constexpr engine::Color onGold = rgb(0x3A2500);

} // namespace TextColors
