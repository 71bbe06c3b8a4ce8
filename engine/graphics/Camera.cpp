#include "engine/graphics/Camera.h"

#include "engine/graphics/Screen.h"

#include <cmath>
#include <numbers>

namespace engine {

const Camera::View& Camera::view() const {
	const Transform& now = node().world();
	const Transform& before = last.place;
	if (last.angle != viewAngle || now.origin != before.origin || now.x != before.x || now.y != before.y ||
		now.z != before.z)
		last = {
			now, viewAngle, now.inverse(), Screen::height / 2 / std::tan(viewAngle * std::numbers::pi_v<float> / 360)};
	return last;
}

bool Camera::sees(const Vec3& world) const {
	return (view().toOwn * world).z >= nearest;
}

// Points behind the camera are pulled to its nearest distance, so that lines leading past it keep their direction.
Vec2 Camera::toScreen(const Vec3& world) const {
	const View& now = view();
	const Vec3 seen = now.toOwn * world;
	return Vec2(seen) * (now.focus / std::fmax(seen.z, nearest));
}

float Camera::scaleAt(const Vec3& world) const {
	const View& now = view();
	return now.focus / std::fmax((now.toOwn * world).z, nearest);
}

} // namespace engine
