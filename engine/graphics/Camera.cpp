#include "engine/graphics/Camera.h"

#include "engine/graphics/Screen.h"

#include <cmath>
#include <numbers>

namespace engine {

bool Camera::sees(const Vec3& world) const {
	return node().toLocal(world).z >= nearest;
}

// Places behind the camera are drawn in to its nearest distance, so that lines which lead past it keep their direction.
static float scaleOf(const Camera& camera, const Vec3& seen) {
	const float distance = std::fmax(seen.z, camera.nearest);
	return Screen::height / 2 / (std::tan(camera.viewAngle * std::numbers::pi_v<float> / 360) * distance);
}

Vec2 Camera::toScreen(const Vec3& world) const {
	const Vec3 seen = node().toLocal(world);
	return Vec2(seen) * scaleOf(*this, seen);
}

float Camera::scaleAt(const Vec3& world) const {
	return scaleOf(*this, node().toLocal(world));
}

} // namespace engine
