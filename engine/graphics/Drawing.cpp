#include "engine/graphics/Drawing.h"

#include "engine/core/Log.h"
#include "engine/graphics/Blending.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H
#include FT_STROKER_H

#include <algorithm>
#include <array>
#include <cmath>
#include <span>

// Outlines are filled by the font library: it tells row by row which pixels a shape covers, and how much of each.

namespace engine {

namespace {

FT_Library library() {
	static FT_Library instance = [] {
		FT_Library made = nullptr;
		FT_Init_FreeType(&made);
		return made;
	}();
	return instance;
}

std::uint32_t multiplied(const Color& color) {
	const auto part = [&](float value, int shift) {
		return std::uint32_t(std::lround(std::clamp(value, 0.f, 1.f) * 255)) << shift;
	};
	const float alpha = std::clamp(color.a, 0.f, 1.f);
	return part(color.r * alpha, 0) | part(color.g * alpha, 8) | part(color.b * alpha, 16) | part(alpha, 24);
}

// The outline of contours, in 64ths of a pixel.
class Outline {
public:
	Outline(std::size_t points, std::size_t contours) {
		if (FT_Outline_New(library(), FT_UInt(points), FT_Int(contours), &outline) != 0) {
			logOnce("A shape of a drawing has too many points: it isn't drawn.");
			outline = {};
		}
		outline.n_points = 0;
		outline.n_contours = 0;
	}
	Outline(std::span<const Drawing::Contour> contours, float scale) : Outline(pointsOf(contours), contours.size()) {
		if (!outline.points) return;
		for (const Drawing::Contour& contour : contours) {
			for (const auto& [place, bends] : contour.points) {
				outline.points[outline.n_points] = {
					std::lround(place.x * scale * 64), std::lround(place.y * scale * 64)};
				outline.tags[outline.n_points++] = bends ? FT_CURVE_TAG_CUBIC : FT_CURVE_TAG_ON;
			}
			outline.contours[outline.n_contours++] = short(outline.n_points - 1);
		}
	}
	~Outline() { FT_Outline_Done(library(), &outline); }
	Outline(const Outline&) = delete;
	Outline& operator=(const Outline&) = delete;

	FT_Outline outline{};

private:
	static std::size_t pointsOf(std::span<const Drawing::Contour> contours) {
		std::size_t points = 0;
		for (const Drawing::Contour& contour : contours) points += contour.points.size();
		return points;
	}
};

// Fills a shape with its colour or gradient, along the rows of the picture.
class Brush {
public:
	Brush(const Drawing::Paint& paint, Pixels& target, float scale)
		: target(target), gradient(paint.gradient.get()), plain(multiplied(paint.color)) {
		if (!gradient) return;
		right = gradient->toOwn.x * (1 / scale);
		down = gradient->toOwn.y * (1 / scale);
		start = gradient->toOwn.origin + (right + down) * 0.5f; // the middle of the first pixel
		for (std::size_t i = 0; i < shades.size(); ++i) {
			Color color = colorAt(float(i) / float(shades.size() - 1));
			color.a *= paint.color.a;
			shades[i] = multiplied(color);
		}
	}

	void fill(FT_Outline& outline) {
		FT_Raster_Params how{};
		how.flags = FT_RASTER_FLAG_AA | FT_RASTER_FLAG_DIRECT | FT_RASTER_FLAG_CLIP;
		how.user = this;
		how.gray_spans = [](int y, int count, const FT_Span* spans, void* brush) {
			for (int i = 0; i < count; ++i) static_cast<Brush*>(brush)->paint(spans[i], y);
		};
		constexpr int widest = 512; // the library has room for this many different pixels in a row
		for (int left = 0; left < target.width; left += widest) {
			how.clip_box = {left, 0, std::min(left + widest, target.width), target.height};
			if (FT_Outline_Render(library(), &outline, &how) != 0) logOnce("A shape of a drawing can't be filled.");
		}
	}

private:
	void paint(const FT_Span& span, int y) {
		std::uint32_t* const row = target.row(y) + span.x;
		const std::uint32_t share = span.coverage + (span.coverage >> 7);
		if (!gradient) {
			coverAlike(row, span.len, faded(plain, share));
			return;
		}
		const Vec3 from = start + right * float(span.x) + down * float(y);
		if (!gradient->round && std::abs(right.x) * span.len < 1.f / 512) {
			coverAlike(row, span.len, faded(shade(from.x), share));
			return;
		}
		for (int i = 0; i < span.len; ++i) {
			const float x = from.x + right.x * float(i), y = from.y + right.y * float(i);
			cover(row[i], faded(shade(gradient->round ? std::sqrt(x * x + y * y) : x), share));
		}
	}

	std::uint32_t shade(float part) const {
		return shades[std::size_t(std::clamp(part, 0.f, 1.f) * float(shades.size() - 1) + 0.5f)];
	}

	Color colorAt(float part) const {
		const auto& stops = gradient->stops;
		const auto next = std::ranges::find_if(stops, [&](const auto& stop) { return stop.first > part; });
		if (next == stops.begin()) return next->second;
		const auto& [place, color] = *(next - 1);
		return next == stops.end() ? color : lerp(color, next->second, (part - place) / (next->first - place));
	}

	Pixels& target;
	const Drawing::Gradient* gradient;
	std::uint32_t plain;
	std::array<std::uint32_t, 512> shades;
	Vec3 start, right, down; // in the gradient's own units: the first pixel, and the steps to the next ones
};

struct EndStroker {
	void operator()(FT_Stroker stroker) const { FT_Stroker_Done(stroker); }
};

void draw(const Drawing::Shape& shape, Brush brush, float scale) {
	FT_Stroker made = nullptr;
	if (FT_Stroker_New(library(), &made) != 0) return;
	const std::unique_ptr<std::remove_pointer_t<FT_Stroker>, EndStroker> stroker(made);
	constexpr FT_Stroker_LineCap ends[] = {
		FT_STROKER_LINECAP_BUTT, FT_STROKER_LINECAP_ROUND, FT_STROKER_LINECAP_SQUARE};
	constexpr FT_Stroker_LineJoin corners[] = {
		FT_STROKER_LINEJOIN_MITER_FIXED, FT_STROKER_LINEJOIN_ROUND, FT_STROKER_LINEJOIN_BEVEL};
	constexpr FT_Fixed longestMiter = 4 << 16; // times the width
	FT_Stroker_Set(stroker.get(), std::lround(shape.width / 2 * scale * 64), ends[std::size_t(shape.end)],
		corners[std::size_t(shape.corner)], longestMiter);
	const std::span lines = shape.strokes;
	const auto closed = std::size_t(std::ranges::find(lines, false, &Drawing::Contour::closed) - lines.begin());
	for (const bool open : {false, true}) {
		const auto part = open ? lines.subspan(closed) : lines.first(closed);
		if (part.empty()) continue;
		Outline line(part, scale);
		FT_Stroker_ParseOutline(stroker.get(), &line.outline, open);
		FT_UInt points = 0, contours = 0;
		FT_Stroker_GetCounts(stroker.get(), &points, &contours);
		Outline border(points, contours);
		if (border.outline.points) FT_Stroker_Export(stroker.get(), &border.outline);
		brush.fill(border.outline);
	}
}

} // namespace

Pixels Drawing::paint(float scale) const {
	const auto whole = [&](float units) { return std::max(1, int(std::ceil(units * scale - 0.01f))); };
	Pixels picture(whole(natural.x), whole(natural.y));
	for (const Shape& shape : shapes) {
		if (shape.fill.isSeen()) {
			Outline inside(shape.contours, scale);
			if (shape.alternating) inside.outline.flags |= FT_OUTLINE_EVEN_ODD_FILL;
			Brush(shape.fill, picture, scale).fill(inside.outline);
		}
		if (shape.stroke.isSeen() && shape.width > 0) draw(shape, Brush(shape.stroke, picture, scale), scale);
	}
	return picture;
}

} // namespace engine
