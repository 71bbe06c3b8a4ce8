#pragma once

#include "engine/graphics/Atlas.h"
#include "engine/graphics/Canvas.h"

namespace engine {

// A picture that can be drawn at any scale: it makes its pixels when they are first needed, so that it is as sharp as
// the screen, and keeps them for a while.
class Texture {
public:
	Texture(Vec2 size, Borders borders = {}) : number(++made), natural(size), edges(borders) {}
	virtual ~Texture() = default;
	Texture(const Texture&) = delete;
	Texture& operator=(const Texture&) = delete;

	Vec2 size() const { return natural; } // in units
	const Borders& borders() const { return edges; }

	struct Raster {
		float scale; // pixels per unit
		std::unique_ptr<Atlas::Slot> slot;
		std::uint64_t lastUsed = 0;
	};
	const Raster& raster(float pixelsPerUnit) const;
	void forget(std::uint64_t unusedSince) const; // frees pixels that no picture has needed since then

	// Its pixels, `scale` per unit; the first begins at its upper left corner, the last may reach past its edge.
	virtual Pixels render(float scale) const = 0;

	// The scale to render at when each unit covers that many pixels.
	virtual float bestScale(float pixelsPerUnit) const;

	static std::uint64_t pictureNumber;   // counts the pictures drawn on the screen
	static std::uint64_t lastOfOtherSize; // the last one before the screen changed its size
	const std::uint64_t number;           // never used twice

private:
	static std::uint64_t made;
	Vec2 natural;
	Borders edges;
	mutable std::vector<Raster> rasters;
};

} // namespace engine
