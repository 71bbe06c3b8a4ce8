#include "engine/graphics/PixelCanvas.h"

#include <algorithm>
#include <cmath>

// The painter for pictures that nobody sees in a window: tests, saved pictures, and machines without a graphics device.
// It smooths and blends as a device does, which the library's own software renderer doesn't.

namespace engine {

namespace {

// A pixel's four channels are handled in two pairs, each channel with 8 bits of room above it.
constexpr std::uint32_t pair = 0x00FF00FF;

std::uint32_t mixed(std::uint32_t from, std::uint32_t to, std::uint32_t part) { // part: 0..256
	const std::uint32_t rest = 256 - part;
	const std::uint32_t even = ((from & pair) * rest + (to & pair) * part) >> 8 & pair;
	const std::uint32_t odd = ((from >> 8 & pair) * rest + (to >> 8 & pair) * part) & ~pair;
	return even | odd;
}

std::uint32_t scaled(std::uint32_t pixel, std::uint32_t part) { // part: 0..256
	return ((pixel & pair) * part >> 8 & pair) | ((pixel >> 8 & pair) * part & ~pair);
}

// The four texels around the place, by their distance.
std::uint32_t smoothed(const Pixels& texture, float u, float v) {
	const int x = int(std::floor(u * 256)) - 128, y = int(std::floor(v * 256)) - 128;
	const int left = std::clamp(x >> 8, 0, texture.width - 1), right = std::min(left + 1, texture.width - 1);
	const int top = std::clamp(y >> 8, 0, texture.height - 1), bottom = std::min(top + 1, texture.height - 1);
	const std::uint32_t across = std::uint32_t(x) & 255, down = std::uint32_t(y) & 255;
	const std::uint32_t *upper = texture.row(top), *lower = texture.row(bottom);
	const bool alike = upper[left] == upper[right] && upper[left] == lower[left] && upper[left] == lower[right];
	if (alike || (!across && !down)) return upper[left]; // as in most of a flat picture
	return mixed(mixed(upper[left], upper[right], across), mixed(lower[left], lower[right], across), down);
}

// Lays a pixel over what is there.
void cover(std::uint32_t& below, std::uint32_t pixel) {
	const std::uint32_t covered = pixel >> 24;
	if (covered == 255)
		below = pixel;
	else if (pixel)
		below = pixel + scaled(below, 256 - covered - (covered >> 7));
}

// One edge of a triangle: a place is inside where the function is not negative. Of two triangles that share an edge,
// one takes the pixels on it.
struct Edge {
	std::int64_t x, y, constant;

	Edge(std::int64_t fromX, std::int64_t fromY, std::int64_t toX, std::int64_t toY)
		: x(fromY - toY), y(toX - fromX), constant(-(x * fromX + y * fromY)) {
		const bool takesItsPixels = x > 0 || (x == 0 && y > 0);
		if (!takesItsPixels) --constant;
	}
	// Narrows a row to the pixels inside.
	void narrow(std::int64_t row, std::int64_t& first, std::int64_t& last) const {
		// The function at the middle of pixel n is step * n + start.
		const std::int64_t step = x * 16, start = x * 8 + y * row + constant;
		const auto floored = [](std::int64_t a, std::int64_t b) { return a / b - (a % b != 0 && (a < 0) != (b < 0)); };
		if (step > 0)
			first = std::max(first, -floored(start, step));
		else if (step < 0)
			last = std::min(last, floored(start, -step));
		else if (start < 0)
			last = first - 1;
	}
};

} // namespace

void MemoryCanvas::paint(const Atlas::Page& page, std::span<const Point> points, std::span<const int> indices) {
	for (std::size_t i = 0; i + 2 < indices.size(); i += 3)
		triangle(page.pixels, points[indices[i]], points[indices[i + 1]], points[indices[i + 2]]);
}

void MemoryCanvas::triangle(const Pixels& texture, const Point& a, const Point& second, const Point& third) {
	const auto sixteenths = [](float value) { return std::int64_t(std::lround(std::clamp(value, -1e5f, 1e5f) * 16)); };
	const auto area = [&](const Point& b, const Point& c) {
		return (sixteenths(b.x) - sixteenths(a.x)) * (sixteenths(c.y) - sixteenths(a.y)) -
			(sixteenths(b.y) - sixteenths(a.y)) * (sixteenths(c.x) - sixteenths(a.x));
	};
	if (area(second, third) == 0) return;
	const bool turned = area(second, third) < 0;
	const Point &b = turned ? third : second, &c = turned ? second : third;
	const auto edge = [&](const Point& from, const Point& to) {
		return Edge(sixteenths(from.x), sixteenths(from.y), sixteenths(to.x), sixteenths(to.y));
	};
	const Edge edges[] = {edge(a, b), edge(b, c), edge(c, a)};

	// How each value changes from pixel to pixel.
	const float extent = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
	if (extent == 0) return;
	struct Slope {
		float start, right, down;
		float at(float x, float y) const { return start + right * x + down * y; }
	};
	const auto slope = [&](float Point::*value) {
		const float ab = b.*value - a.*value, ac = c.*value - a.*value;
		const float right = (ab * (c.y - a.y) - ac * (b.y - a.y)) / extent;
		const float down = (ac * (b.x - a.x) - ab * (c.x - a.x)) / extent;
		return Slope{a.*value, right, down};
	};
	const Slope u = slope(&Point::u), v = slope(&Point::v);
	const Slope red = slope(&Point::r), green = slope(&Point::g), blue = slope(&Point::b), alpha = slope(&Point::a);
	const bool plain = a.r == a.a && a.g == a.a && a.b == a.a && b.r == a.a && b.g == a.a && b.b == a.a && b.a == a.a &&
		c.r == a.a && c.g == a.a && c.b == a.a && c.a == a.a;
	const auto plainPart = std::uint32_t(std::lround(a.a * 256 / 255));
	const auto pixelAt = [&](float right, float down) {
		const std::uint32_t pixel = smoothed(texture, u.at(right, down), v.at(right, down));
		if (plain) return plainPart == 256 ? pixel : scaled(pixel, plainPart);
		const auto tinted = [&](const Slope& color, int shift) {
			const float part = std::clamp(color.at(right, down), 0.f, 255.f) / 255;
			return std::uint32_t(float(pixel >> shift & 255) * part + 0.5f) << shift;
		};
		return tinted(red, 0) | tinted(green, 8) | tinted(blue, 16) | tinted(alpha, 24);
	};
	// Large surfaces have one colour and no picture: theirs is worked out once.
	const auto isEven = [](const Slope& value) { return value.right == 0 && value.down == 0; };
	const bool even = isEven(u) && isEven(v) && isEven(red) && isEven(green) && isEven(blue) && isEven(alpha);
	const std::uint32_t everywhere = even ? pixelAt(0, 0) : 0;

	const float highest = std::min({a.y, b.y, c.y}), lowest = std::max({a.y, b.y, c.y});
	const int firstRow = std::max(clip().top, int(std::floor(std::clamp(highest, -1e5f, 1e5f))));
	const int lastRow = std::min(clip().bottom - 1, int(std::ceil(std::clamp(lowest, -1e5f, 1e5f))));
	for (int y = firstRow; y <= lastRow; ++y) {
		std::int64_t first = clip().left, last = clip().right - 1;
		for (const Edge& side : edges) side.narrow(std::int64_t(y) * 16 + 8, first, last);
		std::uint32_t* row = target.row(y);
		const float down = float(y) + 0.5f - a.y;
		if (even && everywhere >> 24 == 255 && first <= last)
			std::fill(row + first, row + last + 1, everywhere);
		else if (even)
			for (std::int64_t x = first; x <= last; ++x) cover(row[x], everywhere);
		else
			for (std::int64_t x = first; x <= last; ++x) cover(row[x], pixelAt(float(x) + 0.5f - a.x, down));
	}
}

} // namespace engine
