#include "engine/graphics/Camera.h"

#include "engine/graphics/Screen.h"

#include <cmath>
#include <numbers>

namespace engine {

bool Camera::sees(const Vec3& world) const {
	return node().toLocal(world).z >= nearest;
}

// Places behind the camera are drawn in to its nearest distance, so that lines which lead past it keep their direction.
Vec2 Camera::toScreen(const Vec3& world) const {
	const Vec3 seen = node().toLocal(world);
	return Vec2(seen) * scaleAt(world);
}

float Camera::scaleAt(const Vec3& world) const {
	const float distance = std::fmax(node().toLocal(world).z, nearest);
	return Screen::height / 2 / (std::tan(viewAngle * std::numbers::pi_v<float> / 360) * distance);
}

} // namespace engine
