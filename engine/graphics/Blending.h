#pragma once

#include <algorithm>
#include <array>
#include <cstdint>
#include <cstring>

// Blends pixels (Pixels.h). A share of 256 is the whole.

namespace engine {

// The four channels of a pixel, each with 8 bits of room above it: one multiplication serves them all.
using Channels = std::uint64_t;

inline Channels channelsOf(std::uint32_t pixel) {
	return (pixel & 0x00FF00FF) | Channels(pixel >> 8 & 0x00FF00FF) << 32; // red, blue, green, alpha
}

// Back to a pixel, from channels that were multiplied by 256 in total.
inline std::uint32_t pixelOf(Channels channels) {
	channels = (channels + 0x0080008000800080) >> 8 & 0x00FF00FF00FF00FF;
	return std::uint32_t(channels) | std::uint32_t(channels >> 32) << 8;
}

inline std::uint32_t faded(std::uint32_t pixel, std::uint32_t share) {
	return share == 256 ? pixel : pixelOf(channelsOf(pixel) * share);
}

// Lays a pixel over what is there.
inline void cover(std::uint32_t& below, std::uint32_t pixel) {
	const std::uint32_t covered = pixel >> 24;
	if (covered == 255)
		below = pixel;
	else if (pixel)
		below = pixel + pixelOf(channelsOf(below) * (256 - covered - (covered >> 7)));
}

// Lays one pixel over many, four at a time and byte by byte, which compiles to vector instructions.
inline void coverAlike(std::uint32_t* row, int count, std::uint32_t pixel) {
	const std::uint32_t covered = pixel >> 24, stays = 256 - covered - (covered >> 7);
	if (covered == 255) std::fill_n(row, count, pixel);
	if (covered == 255 || !pixel) return;
	const std::array<std::uint32_t, 4> four{pixel, pixel, pixel, pixel};
	std::array<std::uint8_t, sizeof four> laid, below;
	std::memcpy(laid.data(), four.data(), sizeof four);
	int i = 0;
	for (; i + 4 <= count; i += 4) {
		std::memcpy(below.data(), row + i, sizeof four);
		for (std::size_t k = 0; k < sizeof four; ++k)
			below[k] = std::uint8_t(laid[k] + (std::uint16_t(below[k] * stays + 128) >> 8));
		std::memcpy(row + i, below.data(), sizeof four);
	}
	for (; i < count; ++i) cover(row[i], pixel);
}

} // namespace engine
