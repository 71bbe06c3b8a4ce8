#include "engine/graphics/Texture.h"

#include "engine/graphics/Screen.h"

#include <algorithm>
#include <cmath>

namespace engine {

std::uint64_t Texture::pictureNumber = 1;
std::uint64_t Texture::lastOfOtherSize = 0;
std::uint64_t Texture::made = 0;

// The screen's scale, or that times a power of two, so that a picture that grows or shrinks needs only a few sizes.
float Texture::bestScale(float pixelsPerUnit) const {
	const float base = Screen::exists() ? 1 / Screen::current().unitsPerPixel() : 1;
	// Enlarged further, a large picture is seen only in part, but takes memory and time as a whole. On a display as
	// fine as 4K nobody sees a difference.
	const bool isLarge = std::max(natural.x, natural.y) > Screen::height;
	const float least = -4, most = !isLarge ? 2 : base < 2 ? 1 : 0;
	const float steps = std::ceil(std::log2(pixelsPerUnit / base) - 0.25f);
	const float scale = base * std::exp2(std::clamp(steps, least, most));
	// If stretched that far, a last pixel that the picture only partly covers would show as a pale border.
	return steps > most ? std::max(1.f, std::round(scale)) : scale;
}

const Texture::Raster& Texture::raster(float pixelsPerUnit) const {
	const float scale = bestScale(pixelsPerUnit);
	auto found = std::ranges::find(rasters, scale, &Raster::scale);
	if (found == rasters.end()) {
		const Pixels pixels = render(scale);
		auto slot = std::make_unique<Atlas::Slot>(pixels.empty() ? Pixels(1, 1) : pixels);
		std::erase_if(rasters, [](const Raster& raster) {
			return raster.lastUsed + 60 < pictureNumber || raster.lastUsed <= lastOfOtherSize;
		});
		rasters.push_back({scale, std::move(slot)});
		found = rasters.end() - 1;
	}
	found->lastUsed = pictureNumber;
	return *found;
}

void Texture::forget(std::uint64_t unusedSince) const {
	std::erase_if(rasters, [&](const Raster& raster) { return raster.lastUsed < unusedSince; });
}

} // namespace engine
