#pragma once

#include "engine/core/Vector.h"

#include <cstdint>
#include <memory>
#include <span>
#include <string>

namespace engine {

// A picture that can be drawn (Texture.h). Shared by everything that shows it.
class Texture;
using TextureRef = std::shared_ptr<const Texture>;

struct Vertex {
	Vec2 position; // in units, from the middle of the screen, y up
	Color color;
	Vec2 uv; // 0..1 from the upper left corner of the texture
	bool operator==(const Vertex&) const = default;
};

// The outer parts of a picture that keep their size when it is stretched.
struct Borders {
	float left = 0;
	float top = 0;
	float right = 0;
	float bottom = 0;
	bool operator==(const Borders&) const = default;
};

// What a frame is drawn on. Everything comes down to textured triangles and clipping.
class Canvas {
public:
	virtual ~Canvas() = default;

	virtual void triangles(const Texture* texture, std::span<const Vertex> vertices, std::span<const int> indices) = 0;
	// Corners: lower left, lower right, upper right, upper left. `part` is the part of the texture, 0..1.
	void quad(const Texture* texture, const Vec2 (&corners)[4], Color color, Rect part = {0, 0, 1, 1});

	// Draws only what lies inside this rectangle and all those pushed before it.
	virtual void pushClip(Rect area) = 0;
	virtual void popClip() = 0;
};

} // namespace engine
