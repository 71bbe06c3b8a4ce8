#include "engine/graphics/PixelCanvas.h"

#include "engine/graphics/Texture.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

float cross(Vec2 a, Vec2 b) {
	return a.x * b.y - a.y * b.x;
}

// How many pixels a unit of the texture covers, judged by the first triangle that isn't flat.
float density(Vec2 size, std::span<const Vertex> vertices, std::span<const int> indices, float pixelsPerUnit) {
	for (std::size_t i = 0; i + 2 < indices.size(); i += 3) {
		const Vertex &a = vertices[indices[i]], &b = vertices[indices[i + 1]], &c = vertices[indices[i + 2]];
		const auto inUnits = [&](Vec2 uv) { return Vec2{uv.x * size.x, uv.y * size.y}; };
		const float drawn = std::abs(cross(b.position - a.position, c.position - a.position));
		const float own = std::abs(cross(inUnits(b.uv - a.uv), inUnits(c.uv - a.uv)));
		if (drawn > 1e-4f && own > 1e-4f) return std::sqrt(drawn / own) * pixelsPerUnit;
	}
	return 0;
}

// Whether a picture is upright and about as large as its own pixels, judged by its first side.
bool isPlain(Vec2 first, Vec2 second, float drawnScale, float ownScale) {
	const bool straight = std::abs(first.x - second.x) < 1e-3f || std::abs(first.y - second.y) < 1e-3f;
	return straight && std::abs(drawnScale - ownScale) < ownScale * 0.01f;
}

} // namespace

PixelCanvas::PixelCanvas(int width, int height, float pixelsPerUnit)
	: middle{float(width) / 2, float(height) / 2}, scale(pixelsPerUnit), clips{{0, 0, width, height}} {}

void PixelCanvas::triangles(const Texture* texture, std::span<const Vertex> vertices, std::span<const int> indices) {
	if (indices.size() < 3) return;
	const Atlas::Slot* slot = &Atlas::white();
	Vec2 extent; // of the texture in pixels of the page
	// Plain pictures are drawn pixel by pixel: moved by less than one, stretched by less than a hundredth.
	const Vec2 from = toPixels(vertices[indices[0]].position);
	Vec2 to = from;
	float stretch = 1;
	if (texture) {
		const float drawnScale = density(texture->size(), vertices, indices, scale);
		if (drawnScale == 0) return;
		const Texture::Raster& raster = texture->raster(drawnScale);
		slot = raster.slot.get();
		extent = texture->size() * raster.scale;
		if (wholePixels && isPlain(from, toPixels(vertices[indices[1]].position), drawnScale, raster.scale)) {
			const auto whole = [](float value) { return std::round(value - 0.01f); }; // rounds all halves the same way
			to = {whole(from.x), whole(from.y)};
			stretch = raster.scale / drawnScale;
		}
	}
	const Vec2 corner = texture ? Vec2{float(slot->x), float(slot->y)} : Vec2{float(slot->x) + 2, float(slot->y) + 2};
	points.clear();
	for (const Vertex& vertex : vertices) {
		const Vec2 place = to + (toPixels(vertex.position) - from) * stretch;
		const Color& color = vertex.color;
		const float alpha = std::clamp(color.a, 0.f, 1.f) * 255;
		const auto part = [&](float value) { return std::clamp(value, 0.f, 1.f) * alpha; };
		points.push_back({place.x, place.y, part(color.r), part(color.g), part(color.b), alpha,
			corner.x + vertex.uv.x * extent.x, corner.y + vertex.uv.y * extent.y});
	}
	paint(*slot->page, points, indices);
}

void PixelCanvas::pushClip(Rect area) {
	const Vec2 upperLeft = toPixels({area.left, area.top()}), lowerRight = toPixels({area.right(), area.bottom});
	const Area& outer = clips.back();
	const auto whole = [](float value) { return int(std::lround(std::clamp(value, -1e6f, 1e6f))); };
	Area inner{std::max(outer.left, whole(upperLeft.x)), std::max(outer.top, whole(upperLeft.y)),
		std::min(outer.right, whole(lowerRight.x)), std::min(outer.bottom, whole(lowerRight.y))};
	inner.right = std::max(inner.right, inner.left);
	inner.bottom = std::max(inner.bottom, inner.top);
	clips.push_back(inner);
}

void PixelCanvas::popClip() {
	if (clips.size() > 1) clips.pop_back();
}

} // namespace engine
