#include "engine/graphics/Blending.h"
#include "engine/graphics/PixelCanvas.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstring>

// The painter for tests, saved pictures, and machines without a graphics device. It smooths and blends as a device
// does, which the library's own software renderer doesn't.

namespace engine {

namespace {

// Whether the texel and its neighbours to the right and below are one colour, as in most of a flat picture.
inline bool isEven(const std::uint32_t* texel, int width) {
	std::uint64_t upper, lower; // two texels at once
	std::memcpy(&upper, texel, sizeof upper);
	std::memcpy(&lower, texel + width, sizeof lower);
	return upper == lower && std::uint32_t(upper) == std::uint32_t(upper >> 32);
}

// The same four, blended by the distance from the first (0..255).
inline std::uint32_t smoothed(const std::uint32_t* texel, int width, std::uint32_t across, std::uint32_t down) {
	if (isEven(texel, width)) return texel[0];
	const std::uint32_t both = across * down >> 8;
	return pixelOf(channelsOf(texel[0]) * (256 - across - down + both) + channelsOf(texel[1]) * (across - both) +
		channelsOf(texel[width]) * (down - both) + channelsOf(texel[width + 1]) * both);
}

// The tint that a picture is drawn with: how much of each channel remains, 0 to 256.
struct Tint {
	std::uint32_t red, green, blue, alpha;
	bool fades = red == alpha && green == alpha && blue == alpha; // all alike

	std::uint32_t operator()(std::uint32_t pixel) const {
		if (fades) return faded(pixel, alpha);
		return pixelOf((pixel & 255) * red | Channels((pixel >> 16 & 255) * blue) << 16 |
			Channels((pixel >> 8 & 255) * green) << 32 | Channels((pixel >> 24) * alpha) << 48);
	}
};

// How a value given at a triangle's corners changes from pixel to pixel.
struct Slope {
	double start, right, down;
	double at(double x, double y) const { return start + right * x + down * y; }
	bool isLevel() const { return right == 0 && down == 0; }
};

// The path of a row of pixels through the texels in one direction, in 65536ths. It never leaves the texture.
struct Way {
	int place, step;

	Way(const Slope& slope, double x, double y, int pixels, int texels) {
		const auto at = [&](double middle) {
			return int(std::clamp((middle - 0.5) * 256 + 0.5, 0.0, double(texels - 1) * 256 - 1)) * 256;
		};
		const double from = slope.at(x, y);
		place = at(from);
		step = pixels > 1 && slope.right != 0 ? (at(from + slope.right * (pixels - 1)) - place) / (pixels - 1) : 0;
	}
	int texel() const { return place >> 16; }
	std::uint32_t beyond() const { return std::uint32_t(place) >> 8 & 255; }
};

// One edge of a triangle, followed from row to row. If two triangles share an edge, one takes the pixels on it.
class Edge {
public:
	// From one corner to the next, in sixteenths of a pixel; the inside lies on the left.
	Edge(std::int64_t fromX, std::int64_t fromY, std::int64_t toX, std::int64_t toY, int row) {
		// A function that is never negative inside; its value at the middle of pixel n is `start` + n * `step`.
		const std::int64_t x = fromY - toY, y = toX - fromX;
		const bool takesItsPixels = x > 0 || (x == 0 && y > 0);
		const std::int64_t start = x * (8 - fromX) + y * (std::int64_t(row) * 16 + 8 - fromY) - !takesItsPixels;
		step = x * 16;
		size = std::max<std::int64_t>(std::abs(step), 1);
		divide(start, whole, rest);
		divide(y * 16, wholeOfRow, restOfRow);
	}

	// Narrows the row to the pixels inside.
	void narrow(std::int64_t& first, std::int64_t& last) const {
		if (step > 0)
			first = std::max(first, -whole);
		else if (step < 0)
			last = std::min(last, whole);
		else if (whole < 0)
			last = first - 1;
	}
	void nextRow() {
		whole += wholeOfRow;
		rest += restOfRow;
		if (rest < size) return;
		rest -= size;
		++whole;
	}

private:
	void divide(std::int64_t value, std::int64_t& quotient, std::int64_t& remainder) const {
		quotient = value / size;
		remainder = value % size;
		if (remainder >= 0) return;
		remainder += size;
		--quotient;
	}

	std::int64_t step, size;
	std::int64_t whole, rest;           // the function at the row's pixel 0, divided by `size`
	std::int64_t wholeOfRow, restOfRow; // what each row adds
};

} // namespace

// Paints a triangle of a picture, row by row.
class MemoryCanvas::Triangle {
public:
	// The corners go round with the inside on their left.
	Triangle(const Pixels& texture, const Point& a, const Point& b, const Point& c)
		: texture(texture), corners{&a, &b, &c}, u(slope(&Point::u)), v(slope(&Point::v)), red(slope(&Point::r)),
		  green(slope(&Point::g)), blue(slope(&Point::b)), alpha(slope(&Point::a)),
		  hasOneTint(red.isLevel() && green.isLevel() && blue.isLevel() && alpha.isLevel()), tint(tintAt(0, 0)) {}

	void paint(Pixels& target, const Area& clip) const {
		const auto& [a, b, c] = corners;
		const auto [left, right] = std::minmax({a->x, b->x, c->x});
		const auto [top, bottom] = std::minmax({a->y, b->y, c->y});
		if (right < float(clip.left) || left > float(clip.right)) return;
		const int firstRow = std::max(clip.top, int(std::floor(std::clamp(top, -1e5f, 1e5f))));
		const int lastRow = std::min(clip.bottom - 1, int(std::ceil(std::clamp(bottom, -1e5f, 1e5f))));
		Edge edges[] = {edge(*a, *b, firstRow), edge(*b, *c, firstRow), edge(*c, *a, firstRow)};
		for (int y = firstRow; y <= lastRow; ++y) {
			std::int64_t first = clip.left, last = clip.right - 1;
			for (Edge& side : edges) {
				side.narrow(first, last);
				side.nextRow();
			}
			if (first <= last)
				paintRow(target.row(y) + first, int(last - first) + 1, double(first) + 0.5 - a->x, y + 0.5 - a->y);
		}
	}

private:
	static Edge edge(const Point& from, const Point& to, int row) {
		const auto sixteenths = [](float value) { return std::lround(std::clamp(value, -1e5f, 1e5f) * 16); };
		return {sixteenths(from.x), sixteenths(from.y), sixteenths(to.x), sixteenths(to.y), row};
	}

	// Starts at the first corner.
	Slope slope(float Point::*value) const {
		const Point &a = *corners[0], &b = *corners[1], &c = *corners[2];
		const double abX = b.x - a.x, abY = b.y - a.y, acX = c.x - a.x, acY = c.y - a.y;
		const double ab = b.*value - a.*value, ac = c.*value - a.*value;
		if (ab == 0 && ac == 0) return {a.*value, 0, 0};
		const double extent = abX * acY - abY * acX;
		return {a.*value, (ab * acY - ac * abY) / extent, (ac * abX - ab * acX) / extent};
	}

	Tint tintAt(double x, double y) const {
		const auto part = [&](const Slope& color) {
			return std::uint32_t(std::clamp(color.at(x, y), 0.0, 255.0) * 256 / 255 + 0.5);
		};
		return {part(red), part(green), part(blue), part(alpha)};
	}

	void paintRow(std::uint32_t* row, int count, double x, double y) const {
		Way across(u, x, y, count, texture.width), down(v, x, y, count, texture.height);
		const std::uint32_t* texels = texture.row(down.texel());
		if (!hasOneTint)
			paintTexels(row, count, across, down, [&](int i) { return tintAt(x + i, y); });
		else if (down.step == 0 && across.step >= 0 && across.step < 65536 / 8)
			paintStretched(row, count, across, down);
		else if (down.step == 0 && across.step == 65536 && !across.beyond() && !down.beyond()) // most pictures
			paintTexelForPixel(row, count, texels + across.texel());
		else if (down.step == 0 && across.step > 0 && across.step <= mostStep)
			paintUpright(row, count, across, down);
		else
			paintTexels(row, count, across, down, [this](int) -> const Tint& { return tint; });
	}

	void paintTexelForPixel(std::uint32_t* row, int count, const std::uint32_t* texels) const {
		const bool isTinted = !tint.fades || tint.alpha != 256;
		int i = 0;
		for (; i + block <= count; i += block) {
			std::uint32_t common = ~0u, any = 0;
			for (int k = i; k < i + block; ++k) {
				common &= texels[k];
				any |= texels[k];
			}
			if (common == any)
				coverAlike(row + i, block, tint(any));
			else if (common >> 24 == 255 && !isTinted)
				std::copy_n(texels + i, block, row + i);
			else
				for (int k = i; k < i + block; ++k) cover(row[k], tint(texels[k]));
		}
		for (; i < count; ++i) cover(row[i], tint(texels[i]));
	}

	// Most blocks of pixels lie where the picture has one colour, or nothing.
	static constexpr int block = 8, reach = 16, mostStep = 2 * 65536; // `reach`: most texels of a block at that step

	void paintUpright(std::uint32_t* row, int count, Way across, const Way& down) const {
		const std::uint32_t* texels = texture.row(down.texel());
		const auto isAlike = [&](const std::uint32_t* texel) {
			std::uint32_t different = 0;
			for (int i = 0; i < reach; ++i) different |= (texel[i] ^ texel[0]) | (texel[texture.width + i] ^ texel[0]);
			return different == 0;
		};
		while (count > 0) {
			const std::uint32_t* texel = texels + across.texel();
			const int next = std::min(count, block);
			if (next == block && across.texel() + reach <= texture.width && isAlike(texel)) {
				coverAlike(row, block, tint(*texel));
				across.place += block * across.step;
			} else {
				for (int i = 0; i < next; ++i, across.place += across.step)
					if (const std::uint32_t pixel =
							smoothed(texels + across.texel(), texture.width, across.beyond(), down.beyond()))
						cover(row[i], tint(pixel));
			}
			row += next;
			count -= next;
		}
	}

	template <class TintOf>
	void paintTexels(std::uint32_t* row, int count, Way across, Way down, TintOf&& tintOf) const {
		for (int i = 0; i < count; ++i) {
			const std::uint32_t* texel = texture.row(down.texel()) + across.texel();
			if (const std::uint32_t pixel = smoothed(texel, texture.width, across.beyond(), down.beyond()))
				cover(row[i], tintOf(i)(pixel));
			across.place += across.step;
			down.place += down.step;
		}
	}

	// Each texel covers many pixels, or all of them, as on most large surfaces.
	void paintStretched(std::uint32_t* row, int count, Way across, const Way& down) const {
		const std::uint32_t* texels = texture.row(down.texel());
		while (count > 0) {
			const std::uint32_t* texel = texels + across.texel();
			const std::uint32_t pixel = tint(smoothed(texel, texture.width, across.beyond(), down.beyond()));
			int alike = 1;
			if (across.step == 0)
				alike = count;
			else if (isEven(texel, texture.width))
				alike = std::min(count, (65535 - (across.place & 65535)) / across.step + 1);
			coverAlike(row, alike, pixel);
			row += alike;
			count -= alike;
			across.place += alike * across.step;
		}
	}

	const Pixels& texture;
	const std::array<const Point*, 3> corners;
	const Slope u, v, red, green, blue, alpha;
	const bool hasOneTint;
	const Tint tint; // of the first corner
};

void MemoryCanvas::paint(const Atlas::Page& page, std::span<const Point> points, std::span<const int> indices) {
	for (std::size_t i = 0; i + 2 < indices.size(); i += 3) {
		const Point &a = points[indices[i]], &b = points[indices[i + 1]], &c = points[indices[i + 2]];
		const float extent = (b.x - a.x) * (c.y - a.y) - (b.y - a.y) * (c.x - a.x);
		if (extent > 0)
			Triangle(page.pixels, a, b, c).paint(target, clip());
		else if (extent < 0)
			Triangle(page.pixels, a, c, b).paint(target, clip());
	}
}

} // namespace engine
