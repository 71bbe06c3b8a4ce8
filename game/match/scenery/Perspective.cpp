#include "game/match/scenery/Perspective.h"

#include "engine/core/Node.h"

#include <algorithm>

namespace zuqiu {

using engine::Color;
using engine::Vec2;
using engine::Vec3;

Perspective::Perspective(const engine::Camera& camera, const engine::Node& pitch)
	: toCamera(camera.node().world().inverse() * pitch.world()),
	  focus(camera.scaleAt(camera.node().toWorld({0, 0, 1}))), nearest(camera.nearest) {}

Vec2 Perspective::operator()(const Vec3& place) const {
	const Vec3 seen = toCamera * place;
	return Vec2(seen) * (focus / std::max(seen.z, nearest));
}

void Surfaces::polygon(std::span<const Vec3> corners, Color color) {
	const int first = int(vertices.size());
	for (const Vec3& corner : corners) vertices.push_back({view(corner), color, {}});
	for (int i = 2; i < int(corners.size()); ++i) indices.insert(indices.end(), {first, first + i - 1, first + i});
}

void Surfaces::quad(const Vec3& a, const Vec3& b, const Vec3& c, const Vec3& d, Color color) {
	const Vec3 corners[] = {a, b, c, d};
	polygon(corners, color);
}

void Surfaces::ground(float left, float near, float right, float far, Color color) {
	quad({left, near}, {right, near}, {right, far}, {left, far}, color);
}

void Surfaces::line(std::span<const Vec3> places, float width, Color color) {
	for (std::size_t i = 1; i < places.size(); ++i) {
		const Vec3 &from = places[i - 1], &to = places[i];
		const Vec3 along = (to - from).normalized() * (width / 2);
		const Vec3 aside{-along.y, along.x};
		strip({view(from - aside - along), view(to - aside + along)},
			{view(from + aside - along), view(to + aside + along)}, color);
	}
}

void Surfaces::bar(const Vec3& from, const Vec3& to, float thickness, Color color) {
	const Vec2 start = view(from), end = view(to);
	const Vec2 along = (end - start).normalized() * (thickness / 2);
	const Vec2 aside{-along.y, along.x};
	strip({start - aside, end - aside}, {start + aside, end + aside}, color);
}

// Its edges fade out over one unit, so that they neither look jagged nor flicker when the camera moves.
void Surfaces::strip(const Edge& one, const Edge& other, Color color) {
	Color faded = color;
	faded.a = 0;
	const Vec2 outwards = ((one.from - other.from) + (one.to - other.to)).normalized();
	quadOnScreen(one, color, other, color);
	quadOnScreen({one.from + outwards, one.to + outwards}, faded, one, color);
	quadOnScreen(other, color, {other.from - outwards, other.to - outwards}, faded);
}

void Surfaces::quadOnScreen(const Edge& one, Color colorOfOne, const Edge& other, Color colorOfOther) {
	const int first = int(vertices.size());
	vertices.push_back({one.from, colorOfOne, {}});
	vertices.push_back({one.to, colorOfOne, {}});
	vertices.push_back({other.to, colorOfOther, {}});
	vertices.push_back({other.from, colorOfOther, {}});
	indices.insert(indices.end(), {first, first + 1, first + 2, first, first + 2, first + 3});
}

void Surfaces::draw(engine::Canvas& canvas) {
	canvas.triangles(nullptr, vertices, indices);
}

} // namespace zuqiu
