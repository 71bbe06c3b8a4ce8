#pragma once

#include "engine/graphics/Canvas.h"

#include <vector>

namespace engine {

// Records what is drawn, to compare it with another recording and to draw it on a real canvas. It points at the
// widgets' textures, so it must be drawn before they change.
class Recording : public Canvas {
public:
	void triangles(const Texture* texture, std::span<const Vertex> vertices, std::span<const int> indices) override;
	void pushClip(Rect area) override;
	void popClip() override;

	void draw(Canvas& canvas) const;
	void draw(Canvas& canvas, Rect area) const; // only what can be seen in that area
	// Where it looks different from an earlier one: a few areas, or none if both look the same.
	std::vector<Rect> changesSince(const Recording& before) const;
	void clear(); // keeps its memory for the next picture

private:
	struct Step {
		const Texture* texture;
		std::uint64_t number; // of the texture: another may lie at its address later
		std::size_t firstVertex, vertices, firstIndex, indices;
		Rect clip;
		Rect area; // what it covers within the clip
	};
	bool looksLike(const Step& step, const Recording& before, const Step& other) const;

	std::vector<Step> steps;
	std::vector<Vertex> vertices;
	std::vector<int> indices;
	std::vector<Rect> clips;
};

} // namespace engine
