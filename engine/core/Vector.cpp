#include "engine/core/Vector.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace engine {

namespace {

template <class V>
V unit(const V& v) {
	const float length = v.length();
	return length > 1e-5f ? v / length : V{};
}

} // namespace

float Vec2::length() const {
	return std::sqrt(x * x + y * y);
}
Vec2 Vec2::normalized() const {
	return unit(*this);
}
float Vec3::length() const {
	return std::sqrt(x * x + y * y + z * z);
}
Vec3 Vec3::normalized() const {
	return unit(*this);
}

float dot(const Vec3& a, const Vec3& b) {
	return a.x * b.x + a.y * b.y + a.z * b.z;
}
Vec3 cross(const Vec3& a, const Vec3& b) {
	return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
float distance(const Vec3& a, const Vec3& b) {
	return (a - b).length();
}
float distance(Vec2 a, Vec2 b) {
	return (a - b).length();
}

float lerp(float from, float to, float part) {
	return from + (to - from) * std::clamp(part, 0.f, 1.f);
}
Vec3 lerp(const Vec3& from, const Vec3& to, float part) {
	return from + (to - from) * std::clamp(part, 0.f, 1.f);
}
Color lerp(const Color& from, const Color& to, float part) {
	return {lerp(from.r, to.r, part), lerp(from.g, to.g, part), lerp(from.b, to.b, part), lerp(from.a, to.a, part)};
}

float angleBetween(const Vec3& a, const Vec3& b) {
	// Rounding may carry the cosine of parallel vectors past 1.
	const float cosine = std::clamp(dot(a.normalized(), b.normalized()), -1.f, 1.f);
	if (a.normalized() == Vec3{} || b.normalized() == Vec3{}) return 0;
	return std::acos(cosine) * 180 / std::numbers::pi_v<float>;
}

Vec3 moveTowards(const Vec3& from, const Vec3& to, float step) {
	const Vec3 way = to - from;
	const float length = way.length();
	return length <= step || length == 0 ? to : from + way / length * step;
}

Transform Transform::of(const Vec3& position, const Vec3& rotation, const Vec3& scale) {
	Transform result{{scale.x, 0, 0}, {0, scale.y, 0}, {0, 0, scale.z}, position};
	if (rotation == Vec3{}) return result;
	const auto turn = [](float degrees) {
		const float angle = degrees * std::numbers::pi_v<float> / 180;
		return std::pair(std::sin(angle), std::cos(angle));
	};
	const auto [sx, cx] = turn(rotation.x);
	const auto [sy, cy] = turn(rotation.y);
	const auto [sz, cz] = turn(rotation.z);
	const auto rotate = [&](Vec3 v) {
		v = {v.x * cz - v.y * sz, v.x * sz + v.y * cz, v.z};
		v = {v.x, v.y * cx - v.z * sx, v.y * sx + v.z * cx};
		return Vec3{v.x * cy + v.z * sy, v.y, v.z * cy - v.x * sy};
	};
	result.x = rotate(result.x);
	result.y = rotate(result.y);
	result.z = rotate(result.z);
	return result;
}

Transform Transform::inverse() const {
	const Vec3 yz = cross(y, z), zx = cross(z, x), xy = cross(x, y);
	const float volume = dot(x, yz);
	Transform result;
	if (volume == 0) {
		result.x = result.y = result.z = {};
		return result;
	}
	result.x = Vec3{yz.x, zx.x, xy.x} / volume;
	result.y = Vec3{yz.y, zx.y, xy.y} / volume;
	result.z = Vec3{yz.z, zx.z, xy.z} / volume;
	result.origin = -result.direction(origin);
	return result;
}

} // namespace engine
