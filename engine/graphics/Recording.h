#pragma once

#include "engine/graphics/Canvas.h"

#include <vector>

namespace engine {

// Remembers what is drawn on it: it can be compared with another picture, and drawn on a real canvas while the widgets
// that drew it are still as they were.
class Recording : public Canvas {
public:
	void triangles(const Texture* texture, std::span<const Vertex> vertices, std::span<const int> indices) override;
	void pushClip(Rect area) override;
	void popClip() override;

	void draw(Canvas& canvas) const;
	void clear(); // keeps its room for the next picture
	bool operator==(const Recording& other) const {
		return steps == other.steps && vertices == other.vertices && indices == other.indices;
	}

private:
	struct Step {
		enum class Kind { Triangles, Clip, EndOfClip } kind;
		const Texture* texture = nullptr;
		std::uint64_t number = 0; // of the texture: another may lie at its address later
		std::size_t vertices = 0, indices = 0;
		Rect clip;
		bool operator==(const Step&) const = default;
	};
	std::vector<Step> steps;
	std::vector<Vertex> vertices;
	std::vector<int> indices;
};

} // namespace engine
