#pragma once

#include <cstdint>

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

} // namespace engine
