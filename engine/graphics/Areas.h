#pragma once

#include "engine/core/Vector.h"

#include <algorithm>

// Helpers for areas, for everything that skips what can't be seen.

namespace engine {

inline bool isEmpty(const Rect& area) {
	return area.width <= 0 || area.height <= 0;
}

// Empty if they don't meet.
inline Rect common(const Rect& a, const Rect& b) {
	const float left = std::max(a.left, b.left), bottom = std::max(a.bottom, b.bottom);
	return {left, bottom, std::max(0.f, std::min(a.right(), b.right()) - left),
		std::max(0.f, std::min(a.top(), b.top()) - bottom)};
}

// The smallest area that holds both.
inline Rect around(const Rect& a, const Rect& b) {
	const float left = std::min(a.left, b.left), bottom = std::min(a.bottom, b.bottom);
	return {left, bottom, std::max(a.right(), b.right()) - left, std::max(a.top(), b.top()) - bottom};
}

} // namespace engine
