#pragma once

#include "engine/graphics/Atlas.h"
#include "engine/graphics/Canvas.h"

#include <vector>

namespace engine {

// A canvas made of pixels, with the origin in its middle. It prepares the pictures; derived classes only paint the
// triangles, so they all show the same.
class PixelCanvas : public Canvas {
public:
	PixelCanvas(int width, int height, float pixelsPerUnit);

	void triangles(const Texture* texture, std::span<const Vertex> vertices, std::span<const int> indices) final;
	void pushClip(Rect area) final;
	void popClip() final;

	bool wholePixels = true; // snaps upright pictures at their own scale to whole pixels, where they are sharpest

protected:
	struct Point {
		float x, y;       // in pixels from the upper left corner
		float r, g, b, a; // 0..255, multiplied by alpha
		float u, v;       // in pixels of the page
	};
	struct Area {
		int left, top, right, bottom;
		bool operator==(const Area&) const = default;
	};
	virtual void paint(const Atlas::Page& page, std::span<const Point> points, std::span<const int> indices) = 0;
	const Area& clip() const { return clips.back(); }

private:
	Vec2 toPixels(Vec2 place) const { return {middle.x + place.x * scale, middle.y - place.y * scale}; }

	Vec2 middle;
	float scale;
	std::vector<Area> clips;
	std::vector<Point> points; // of the current call
};

// Paints into memory, without a graphics device.
class MemoryCanvas : public PixelCanvas {
public:
	MemoryCanvas(Pixels& target, float pixelsPerUnit)
		: PixelCanvas(target.width, target.height, pixelsPerUnit), target(target) {}

protected:
	void paint(const Atlas::Page& page, std::span<const Point> points, std::span<const int> indices) override;

private:
	class Triangle;
	Pixels& target;
};

} // namespace engine
