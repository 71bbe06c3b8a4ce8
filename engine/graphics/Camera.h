#pragma once

#include "engine/core/Component.h"

namespace engine {

// A perspective view along its node's +z. Callers draw what it sees themselves: pictures through `toScreen`, surfaces
// as polygons.
class Camera : public Component {
public:
	float viewAngle = 40; // vertical, in degrees
	float nearest = 0.05f;

	bool sees(const Vec3& world) const;     // in front of it
	Vec2 toScreen(const Vec3& world) const; // in units from the middle of the screen
	float scaleAt(const Vec3& world) const; // screen units per world unit, at that distance

private:
	// What follows from its place, worked out once for the many points of a frame.
	struct View {
		Transform place;
		float angle = 0;
		Transform toOwn;
		float focus = 0; // the scale at a distance of 1
	};
	const View& view() const;

	mutable View last;
};

} // namespace engine
