#include "engine/graphics/Pixels.h"

#include <SDL_image.h>

#include <memory>
#include <stdexcept>

namespace engine {

namespace {

using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// More than any picture of the game has; a small file may claim to hold billions of pixels.
constexpr int longestSide = 8192;

std::uint32_t multiplied(std::uint32_t pixel) {
	const std::uint32_t alpha = pixel >> 24;
	const auto channel = [&](int shift) { return ((pixel >> shift & 255) * alpha + 127) / 255 << shift; };
	return channel(0) | channel(8) | channel(16) | alpha << 24;
}

std::uint32_t divided(std::uint32_t pixel) {
	const std::uint32_t alpha = pixel >> 24;
	if (alpha == 0 || alpha == 255) return pixel;
	const auto channel = [&](int shift) {
		const std::uint32_t value = ((pixel >> shift & 255) * 255 + alpha / 2) / alpha;
		return (value > 255 ? 255 : value) << shift;
	};
	return channel(0) | channel(8) | channel(16) | alpha << 24;
}

} // namespace

Pixels Pixels::decode(const std::string& bytes) {
	if (bytes.empty()) return {};
	SDL_RWops* source = SDL_RWFromConstMem(bytes.data(), int(bytes.size()));
	const Surface loaded(IMG_Load_RW(source, 1), &SDL_FreeSurface);
	if (!loaded || loaded->w < 1 || loaded->h < 1 || loaded->w > longestSide || loaded->h > longestSide) return {};
	const Surface surface(SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_RGBA32, 0), &SDL_FreeSurface);
	if (!surface) return {};
	Pixels result(surface->w, surface->h);
	for (int y = 0; y < result.height; ++y) {
		const auto* line = static_cast<const std::uint8_t*>(surface->pixels) + std::ptrdiff_t(y) * surface->pitch;
		const auto* from = reinterpret_cast<const std::uint32_t*>(line);
		for (int x = 0; x < result.width; ++x) result.row(y)[x] = multiplied(from[x]);
	}
	return result;
}

void Pixels::save(const std::string& file) const {
	Pixels plain = *this;
	for (std::uint32_t& pixel : plain.data) pixel = divided(pixel);
	const Surface surface(
		SDL_CreateRGBSurfaceWithFormatFrom(plain.data.data(), width, height, 32, width * 4, SDL_PIXELFORMAT_RGBA32),
		&SDL_FreeSurface);
	if (!surface || IMG_SavePNG(surface.get(), file.c_str()) != 0)
		throw std::runtime_error("The picture " + file + " can't be written: " + SDL_GetError());
}

void Pixels::turnGray() {
	for (std::uint32_t& pixel : data) {
		const std::uint32_t light = ((pixel & 255) * 77 + (pixel >> 8 & 255) * 150 + (pixel >> 16 & 255) * 29) >> 8;
		pixel = (pixel & 0xFF000000) | light * 0x010101;
	}
}

} // namespace engine
