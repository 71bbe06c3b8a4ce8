#include "engine/graphics/Recording.h"

#include "engine/graphics/Areas.h"
#include "engine/graphics/Texture.h"

#include <algorithm>

namespace engine {

namespace {

constexpr Rect everywhere{-1e6f, -1e6f, 2e6f, 2e6f};

float extent(const Rect& area) {
	return area.width * area.height;
}

// Merges areas that lie close together. If there are many, a new one joins the one that wastes the least.
void add(std::vector<Rect>& areas, Rect area) {
	constexpr std::size_t many = 24;
	constexpr float worthwhile = 1000; // square units that may be painted in vain to save an area
	if (isEmpty(area)) return;
	const auto waste = [&](const Rect& other) { return extent(around(other, area)) - extent(other) - extent(area); };
	const auto nearest = std::ranges::min_element(areas, {}, waste);
	if (nearest == areas.end() || (areas.size() < many && waste(*nearest) > worthwhile)) {
		areas.push_back(area);
		return;
	}
	const Rect both = around(*nearest, area);
	areas.erase(nearest);
	add(areas, both);
}

} // namespace

void Recording::triangles(const Texture* texture, std::span<const Vertex> corners, std::span<const int> order) {
	if (corners.empty()) return;
	Vec2 from = corners[0].position, to = from;
	for (const Vertex& corner : corners) {
		from = {std::min(from.x, corner.position.x), std::min(from.y, corner.position.y)};
		to = {std::max(to.x, corner.position.x), std::max(to.y, corner.position.y)};
	}
	constexpr float blur = 1.5f; // a picture's edge may touch the next pixel
	const Rect clip = clips.empty() ? everywhere : clips.back();
	const Rect area{from.x - blur, from.y - blur, to.x - from.x + 2 * blur, to.y - from.y + 2 * blur};
	steps.push_back({texture, texture ? texture->number : 0, vertices.size(), corners.size(), indices.size(),
		order.size(), clip, common(area, clip)});
	vertices.insert(vertices.end(), corners.begin(), corners.end());
	indices.insert(indices.end(), order.begin(), order.end());
}

void Recording::pushClip(Rect area) {
	clips.push_back(clips.empty() ? area : common(clips.back(), area));
}

void Recording::popClip() {
	if (!clips.empty()) clips.pop_back();
}

void Recording::draw(Canvas& canvas) const {
	draw(canvas, everywhere);
}

void Recording::draw(Canvas& canvas, Rect area) const {
	const Rect* clip = nullptr;
	for (const Step& step : steps) {
		if (isEmpty(common(step.area, area))) continue;
		if (!clip || *clip != step.clip) {
			if (clip) canvas.popClip();
			clip = &step.clip;
			canvas.pushClip(*clip);
		}
		canvas.triangles(step.texture, {&vertices[step.firstVertex], step.vertices},
			std::span(indices).subspan(step.firstIndex, step.indices));
	}
	if (clip) canvas.popClip();
}

bool Recording::looksLike(const Step& step, const Recording& before, const Step& other) const {
	const auto same = [](const auto& mine, std::size_t from, const auto& theirs, std::size_t theirFrom,
						  std::size_t count) {
		return std::equal(mine.begin() + std::ptrdiff_t(from), mine.begin() + std::ptrdiff_t(from + count),
			theirs.begin() + std::ptrdiff_t(theirFrom));
	};
	return step.number == other.number && step.vertices == other.vertices && step.indices == other.indices &&
		step.area == other.area &&
		same(vertices, step.firstVertex, before.vertices, other.firstVertex, step.vertices) &&
		same(indices, step.firstIndex, before.indices, other.firstIndex, step.indices);
}

std::vector<Rect> Recording::changesSince(const Recording& before) const {
	const auto alike = [&](std::size_t mine, std::size_t theirs) {
		return looksLike(steps[mine], before, before.steps[theirs]);
	};
	std::size_t start = 0, end = steps.size(), endBefore = before.steps.size();
	while (start < std::min(end, endBefore) && alike(start, start)) ++start;
	while (start < std::min(end, endBefore) && alike(end - 1, endBefore - 1)) --end, --endBefore;
	std::vector<Rect> areas;
	if (end == endBefore) {
		for (std::size_t i = start; i < end; ++i) {
			if (alike(i, i)) continue;
			add(areas, steps[i].area);
			add(areas, before.steps[i].area);
		}
	} else {
		for (std::size_t i = start; i < end; ++i) add(areas, steps[i].area);
		for (std::size_t i = start; i < endBefore; ++i) add(areas, before.steps[i].area);
	}
	return areas;
}

void Recording::clear() {
	steps.clear();
	vertices.clear();
	indices.clear();
	clips.clear();
}

} // namespace engine
