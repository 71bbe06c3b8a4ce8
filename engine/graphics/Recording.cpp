#include "engine/graphics/Recording.h"

#include "engine/graphics/Texture.h"

namespace engine {

void Recording::triangles(const Texture* texture, std::span<const Vertex> corners, std::span<const int> order) {
	steps.push_back(
		{Step::Kind::Triangles, texture, texture ? texture->number : 0, corners.size(), order.size(), Rect()});
	vertices.insert(vertices.end(), corners.begin(), corners.end());
	indices.insert(indices.end(), order.begin(), order.end());
}

void Recording::pushClip(Rect area) {
	steps.push_back({.kind = Step::Kind::Clip, .clip = area});
}

void Recording::popClip() {
	steps.push_back({.kind = Step::Kind::EndOfClip});
}

void Recording::draw(Canvas& canvas) const {
	const Vertex* vertex = vertices.data();
	const int* index = indices.data();
	for (const Step& step : steps) {
		if (step.kind == Step::Kind::Clip) canvas.pushClip(step.clip);
		if (step.kind == Step::Kind::EndOfClip) canvas.popClip();
		if (step.kind != Step::Kind::Triangles) continue;
		canvas.triangles(step.texture, {vertex, step.vertices}, {index, step.indices});
		vertex += step.vertices;
		index += step.indices;
	}
}

void Recording::clear() {
	steps.clear();
	vertices.clear();
	indices.clear();
}

} // namespace engine
