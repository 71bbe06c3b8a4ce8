#include "engine/graphics/Canvas.h"

namespace engine {

// `part` counts from the bottom, like every rectangle, but texture coordinates from the top.
void Canvas::quad(const Texture* texture, const Vec2 (&corners)[4], Color color, Rect part) {
	const float top = 1 - part.top(), bottom = 1 - part.bottom;
	const Vertex vertices[] = {{corners[0], color, {part.left, bottom}}, {corners[1], color, {part.right(), bottom}},
		{corners[2], color, {part.right(), top}}, {corners[3], color, {part.left, top}}};
	static constexpr int indices[] = {0, 1, 2, 0, 2, 3};
	triangles(texture, vertices, indices);
}

} // namespace engine
