#pragma once

#include <cstdint>

namespace engine {

struct Vec2 {
	float x = 0;
	float y = 0;

	bool operator==(const Vec2&) const = default;
	Vec2 operator+(Vec2 o) const { return {x + o.x, y + o.y}; }
	Vec2 operator-(Vec2 o) const { return {x - o.x, y - o.y}; }
	Vec2 operator-() const { return {-x, -y}; }
	Vec2 operator*(float f) const { return {x * f, y * f}; }
	Vec2 operator/(float f) const { return {x / f, y / f}; }
	Vec2& operator+=(Vec2 o) { return *this = *this + o; }
	Vec2& operator-=(Vec2 o) { return *this = *this - o; }

	float length() const;
	Vec2 normalized() const; // zero stays zero
};

struct Vec3 {
	float x = 0;
	float y = 0;
	float z = 0;

	Vec3() = default;
	Vec3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
	Vec3(Vec2 v) : x(v.x), y(v.y) {}
	operator Vec2() const { return {x, y}; }

	bool operator==(const Vec3&) const = default;
	Vec3 operator+(const Vec3& o) const { return {x + o.x, y + o.y, z + o.z}; }
	Vec3 operator-(const Vec3& o) const { return {x - o.x, y - o.y, z - o.z}; }
	Vec3 operator-() const { return {-x, -y, -z}; }
	Vec3 operator*(float f) const { return {x * f, y * f, z * f}; }
	Vec3 operator/(float f) const { return {x / f, y / f, z / f}; }
	Vec3& operator+=(const Vec3& o) { return *this = *this + o; }
	Vec3& operator-=(const Vec3& o) { return *this = *this - o; }

	float length() const;
	Vec3 normalized() const; // zero stays zero
};

float dot(const Vec3& a, const Vec3& b);
Vec3 cross(const Vec3& a, const Vec3& b);
float distance(const Vec3& a, const Vec3& b);
float distance(Vec2 a, Vec2 b);
float lerp(float from, float to, float part); // part is clamped to 0..1
Vec3 lerp(const Vec3& from, const Vec3& to, float part);
float angleBetween(const Vec3& a, const Vec3& b); // in degrees, 0 to 180; 0 if one of them is zero
// Moves at most `step` towards the target, never past it.
Vec3 moveTowards(const Vec3& from, const Vec3& to, float step);

struct Rect {
	float left = 0;
	float bottom = 0;
	float width = 0;
	float height = 0;

	static Rect around(Vec2 centre, Vec2 size) {
		return {centre.x - size.x / 2, centre.y - size.y / 2, size.x, size.y};
	}
	float right() const { return left + width; }
	float top() const { return bottom + height; }
	Vec2 centre() const { return {left + width / 2, bottom + height / 2}; }
	// The left and bottom edges are inside, the right and top ones are not.
	bool contains(Vec2 p) const { return p.x >= left && p.x < right() && p.y >= bottom && p.y < top(); }
	bool operator==(const Rect&) const = default;
};

// Red, green, blue and alpha from 0 to 1.
struct Color {
	float r = 1;
	float g = 1;
	float b = 1;
	float a = 1;

	static Color hex(std::uint32_t rgb) {
		return {float(rgb >> 16 & 255) / 255, float(rgb >> 8 & 255) / 255, float(rgb & 255) / 255, 1};
	}
	bool operator==(const Color&) const = default;
	Color operator*(const Color& o) const { return {r * o.r, g * o.g, b * o.b, a * o.a}; }
};

Color lerp(const Color& from, const Color& to, float part);

// What a node's position, rotation and scale do to the points below it.
struct Transform {
	Vec3 x{1, 0, 0};
	Vec3 y{0, 1, 0};
	Vec3 z{0, 0, 1};
	Vec3 origin;

	// Rotation in degrees about z, then x, then y.
	static Transform of(const Vec3& position, const Vec3& rotation, const Vec3& scale);
	Vec3 direction(const Vec3& v) const { return x * v.x + y * v.y + z * v.z; }
	Vec3 operator*(const Vec3& point) const { return direction(point) + origin; }
	Transform operator*(const Transform& inner) const {
		return {direction(inner.x), direction(inner.y), direction(inner.z), *this * inner.origin};
	}
	Transform inverse() const; // a flat axis stays 0
};

} // namespace engine
