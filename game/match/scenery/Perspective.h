#pragma once

#include "engine/graphics/Camera.h"
#include "engine/graphics/Canvas.h"

#include <span>
#include <vector>

namespace zuqiu {

// The pitch as the camera sees it now, for mapping many of its places to the screen.
class Perspective {
public:
	Perspective(const engine::Camera& camera, const engine::Node& pitch);
	engine::Vec2 operator()(const engine::Vec3& place) const;

private:
	engine::Transform toCamera;
	float focus;
	float nearest;
};

// Plain surfaces in the space of the pitch, drawn in one go.
class Surfaces {
public:
	explicit Surfaces(const Perspective& view) : view(view) {}

	void polygon(std::span<const engine::Vec3> corners, engine::Color color);
	void quad(const engine::Vec3& a, const engine::Vec3& b, const engine::Vec3& c, const engine::Vec3& d,
		engine::Color color);
	void ground(float left, float near, float right, float far, engine::Color color); // a rectangle along its axes
	// A painted line on the ground through these places.
	void line(std::span<const engine::Vec3> places, float width, engine::Color color);
	// A bar or a cord between two places, `thickness` units thick on the screen.
	void bar(const engine::Vec3& from, const engine::Vec3& to, float thickness, engine::Color color);
	void draw(engine::Canvas& canvas);

private:
	struct Edge {
		engine::Vec2 from, to;
	};
	void strip(const Edge& one, const Edge& other, engine::Color color);
	void quadOnScreen(const Edge& one, engine::Color colorOfOne, const Edge& other, engine::Color colorOfOther);

	const Perspective& view;
	std::vector<engine::Vertex> vertices;
	std::vector<int> indices;
};

} // namespace zuqiu
