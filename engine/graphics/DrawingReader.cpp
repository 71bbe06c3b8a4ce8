#include "engine/core/Text.h"
#include "engine/graphics/Drawing.h"

#include <pugixml.hpp>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstring>
#include <map>
#include <numbers>
#include <stdexcept>

// From an SVG file to shapes.

namespace engine {

namespace {

using Contours = std::vector<Drawing::Contour>;

[[noreturn]] void refuse(const std::string& what) {
	throw std::runtime_error("a drawing can't hold " + what);
}

// The numbers and letters of an attribute, one by one.
class Words {
public:
	Words(const char* text) : at(text), end(text + std::strlen(text)) {}

	bool isEmpty() {
		while (at != end && std::strchr(" \t\r\n,()", *at)) ++at;
		return at == end;
	}
	bool isNumber() { return !isEmpty() && std::strchr("+-.0123456789", *at); }
	char letter() { return isEmpty() ? 0 : *at++; }
	std::string word() {
		std::string word;
		while (!isEmpty() && std::isalpha(static_cast<unsigned char>(*at))) word += *at++;
		return word;
	}
	float number() {
		if (!isNumber()) refuse("\"" + std::string(at, end) + "\" where a number belongs");
		at += *at == '+';
		float value = 0;
		const auto [rest, error] = std::from_chars(at, end, value);
		if (error != std::errc()) refuse("\"" + std::string(at, end) + "\" where a number belongs");
		at = rest;
		if (at != end && *at == '%') {
			++at;
			value /= 100;
		}
		return value;
	}
	Vec2 place() {
		const float x = number();
		return {x, number()};
	}
	bool flag() { return letter() == '1'; } // the next value may follow without a blank

private:
	const char* at;
	const char* end;
};

// Draws contours with a pen.
class Pen {
public:
	Contours contours;
	Vec2 place;

	void moveTo(Vec2 to) {
		contours.emplace_back().points.push_back({to});
		place = to;
	}
	void lineTo(Vec2 to) {
		add({to});
		place = to;
	}
	void curveTo(Vec2 first, Vec2 second, Vec2 to) {
		add({first, true});
		add({second, true});
		add({to});
		place = to;
	}
	void bowTo(Vec2 bend, Vec2 to) { // a curve with one control point
		curveTo(place + (bend - place) * (2.f / 3), to + (bend - to) * (2.f / 3), to);
	}
	void close() {
		if (contours.empty()) return;
		contours.back().closed = true;
		place = contours.back().points.front().place;
	}

	// Along an ellipse, in degrees, a quarter at a time: a curve can follow that well.
	void turn(Vec2 centre, Vec2 radii, float rotation, float from, float sweep) {
		const int parts = std::max(1, int(std::ceil(std::abs(sweep) / 90 - 1e-3f)));
		const float step = radians(sweep / float(parts));
		const float reach = 4.f / 3 * std::tan(step / 4);
		const float sine = std::sin(radians(rotation)), cosine = std::cos(radians(rotation));
		const auto at = [&](float x, float y) {
			return Vec2{x * radii.x * cosine - y * radii.y * sine, x * radii.x * sine + y * radii.y * cosine};
		};
		for (int i = 0; i < parts; ++i) {
			const float begin = radians(from) + step * float(i), end = begin + step;
			const Vec2 first = at(std::cos(begin), std::sin(begin)), last = at(std::cos(end), std::sin(end));
			const Vec2 leaves = at(-std::sin(begin), std::cos(begin)), arrives = at(-std::sin(end), std::cos(end));
			curveTo(centre + first + leaves * reach, centre + last - arrives * reach, centre + last);
		}
	}

	// An elliptical arc, as SVG describes it.
	void arcTo(Vec2 radii, float rotation, bool large, bool clockwise, Vec2 to) {
		const float sine = std::sin(radians(rotation)), cosine = std::cos(radians(rotation));
		const Vec2 half = (place - to) / 2;
		const Vec2 own{(cosine * half.x + sine * half.y) / radii.x, (cosine * half.y - sine * half.x) / radii.y};
		const float length = own.length();
		if (length == 0) return;
		if (!(radii.x > 0 && radii.y > 0)) return lineTo(to);
		const float size = std::max(1.f, length); // radii that are too short grow
		const float way = std::sqrt(std::max(0.f, size * size / (length * length) - 1)) * (large == clockwise ? -1 : 1);
		const Vec2 centre{own.y * way, -own.x * way}; // in a circle of that size
		const auto angle = [&](Vec2 point) { return std::atan2(point.y, point.x) * 180 / std::numbers::pi_v<float>; };
		const float from = angle(own - centre);
		float sweep = angle(-own - centre) - from;
		if (clockwise && sweep < 0) sweep += 360;
		if (!clockwise && sweep > 0) sweep -= 360;
		const Vec2 outer{centre.x * radii.x, centre.y * radii.y};
		const Vec2 middle =
			(place + to) / 2 + Vec2{cosine * outer.x - sine * outer.y, sine * outer.x + cosine * outer.y};
		turn(middle, radii * size, rotation, from, sweep);
		contours.back().points.back().place = place = to;
	}

private:
	static float radians(float degrees) { return degrees * std::numbers::pi_v<float> / 180; }

	void add(Drawing::Contour::Point point) {
		if (contours.empty() || contours.back().closed) moveTo(place); // continues where the last one was closed
		contours.back().points.push_back(point);
	}
};

Contours readPath(const char* text) {
	Pen pen;
	Vec2 bend; // the last curve's second control point, for a smooth continuation
	char command = 0, last = 0;
	for (Words words(text); !words.isEmpty(); last = command) {
		if (!words.isNumber())
			command = words.letter();
		else if (!command || std::toupper(command) == 'Z')
			refuse("a path with numbers that belong to nothing");
		const bool relative = std::islower(static_cast<unsigned char>(command));
		const Vec2 start = relative ? pen.place : Vec2();
		const auto place = [&] { return start + words.place(); };
		const auto follows = [&](const char* kinds) { return last && std::strchr(kinds, last); };
		const Vec2 mirrored = pen.place * 2 - bend;
		switch (std::toupper(command)) {
		case 'M':
			pen.moveTo(place());
			command = relative ? 'l' : 'L'; // for more points without a letter
			break;
		case 'L':
			pen.lineTo(place());
			break;
		case 'H':
			pen.lineTo({start.x + words.number(), pen.place.y});
			break;
		case 'V':
			pen.lineTo({pen.place.x, start.y + words.number()});
			break;
		case 'C':
		case 'S': {
			const bool smooth = std::toupper(command) == 'S';
			const Vec2 first = smooth ? follows("CcSs") ? mirrored : pen.place : place();
			bend = place();
			pen.curveTo(first, bend, place());
			break;
		}
		case 'Q':
		case 'T':
			bend = std::toupper(command) == 'Q' ? place() : follows("QqTt") ? mirrored : pen.place;
			pen.bowTo(bend, place());
			break;
		case 'A': {
			const Vec2 radii = words.place();
			const float rotation = words.number();
			const bool large = words.flag(), clockwise = words.flag();
			pen.arcTo(radii, rotation, large, clockwise, place());
			break;
		}
		case 'Z':
			pen.close();
			break;
		default:
			refuse(std::string("a path with \"") + command + "\"");
		}
	}
	return std::move(pen.contours);
}

float number(const pugi::xml_node& node, const char* name, float otherwise = 0) {
	const pugi::xml_attribute given = node.attribute(name);
	return given ? Words(given.value()).number() : otherwise;
}

Contours readRectangle(const pugi::xml_node& node) {
	const Vec2 from{number(node, "x"), number(node, "y")}, size{number(node, "width"), number(node, "height")};
	const Vec2 to = from + size;
	const float rx = number(node, "rx", number(node, "ry")), ry = number(node, "ry", rx);
	const Vec2 round{std::min(rx, size.x / 2), std::min(ry, size.y / 2)};
	Pen pen;
	if (round.x <= 0 || round.y <= 0) {
		pen.moveTo(from);
		for (const Vec2 corner : {Vec2{to.x, from.y}, to, Vec2{from.x, to.y}}) pen.lineTo(corner);
	} else {
		pen.moveTo({from.x, from.y + round.y});
		pen.turn(from + round, round, 0, 180, 90);
		pen.lineTo({to.x - round.x, from.y});
		pen.turn({to.x - round.x, from.y + round.y}, round, 0, 270, 90);
		pen.lineTo({to.x, to.y - round.y});
		pen.turn(to - round, round, 0, 0, 90);
		pen.lineTo({from.x + round.x, to.y});
		pen.turn({from.x + round.x, to.y - round.y}, round, 0, 90, 90);
	}
	pen.close();
	return std::move(pen.contours);
}

Contours readEllipse(const pugi::xml_node& node) {
	const Vec2 centre{number(node, "cx"), number(node, "cy")};
	const float r = number(node, "r");
	const Vec2 radii{number(node, "rx", r), number(node, "ry", r)};
	Pen pen;
	pen.moveTo({centre.x + radii.x, centre.y});
	pen.turn(centre, radii, 0, 0, 360);
	pen.close();
	return std::move(pen.contours);
}

Contours readLine(const pugi::xml_node& node) {
	Pen pen;
	pen.moveTo({number(node, "x1"), number(node, "y1")});
	pen.lineTo({number(node, "x2"), number(node, "y2")});
	return std::move(pen.contours);
}

Contours readPolygon(const pugi::xml_node& node) {
	Pen pen;
	for (Words words(node.attribute("points").value()); !words.isEmpty();)
		pen.contours.empty() ? pen.moveTo(words.place()) : pen.lineTo(words.place());
	if (std::strcmp(node.name(), "polygon") == 0) pen.close();
	return std::move(pen.contours);
}

Transform readTransform(const char* text) {
	Transform whole;
	for (Words words(text); !words.isEmpty();) {
		const std::string kind = words.word();
		std::vector<float> given;
		while (words.isNumber()) given.push_back(words.number());
		const auto value = [&](std::size_t i, float otherwise = 0) { return i < given.size() ? given[i] : otherwise; };
		Transform next;
		if (kind == "translate")
			next.origin = {value(0), value(1)};
		else if (kind == "scale")
			next = Transform::of({}, {}, {value(0, 1), value(1, value(0, 1)), 1});
		else if (kind == "rotate") {
			const Vec3 centre{value(1), value(2)};
			next = Transform::of({}, {0, 0, value(0)}, {1, 1, 1});
			next.origin = centre - next.direction(centre);
		} else if (kind == "matrix" && given.size() == 6)
			next = {{given[0], given[1]}, {given[2], given[3]}, {0, 0, 1}, {given[4], given[5]}};
		else
			refuse("the transform \"" + std::string(text) + "\"");
		whole = whole * next;
	}
	return whole;
}

Rect extentOf(const Contours& contours) {
	Vec2 from{1e9f, 1e9f}, to{-1e9f, -1e9f};
	const auto include = [&](Vec2 place) {
		from = {std::min(from.x, place.x), std::min(from.y, place.y)};
		to = {std::max(to.x, place.x), std::max(to.y, place.y)};
	};
	for (const Drawing::Contour& contour : contours)
		for (std::size_t i = 0; i < contour.points.size(); ++i) {
			const auto& points = contour.points;
			if (!points[i].bends) {
				include(points[i].place);
				continue;
			}
			// A curve stays within its four points, mostly well within: a few places along it are enough.
			const Vec2 a = points[i - 1].place, b = points[i].place, c = points[i + 1].place, d = points[i + 2].place;
			for (const float t : {0.2f, 0.35f, 0.5f, 0.65f, 0.8f}) {
				const float s = 1 - t;
				include(a * (s * s * s) + b * (3 * s * s * t) + c * (3 * s * t * t) + d * (t * t * t));
			}
			++i;
		}
	return {from.x, from.y, to.x - from.x, to.y - from.y};
}

// Cuts lines into dashes; `pattern` holds the lengths of lines and gaps in turn.
Contours dashed(const Contours& contours, const std::vector<float>& pattern) {
	Pen pen;
	for (const Drawing::Contour& contour : contours) {
		std::vector<Vec2> line;
		const auto& points = contour.points;
		for (std::size_t i = 0; i < points.size(); ++i) {
			if (!points[i].bends) {
				line.push_back(points[i].place);
				continue;
			}
			const Vec2 a = points[i - 1].place, b = points[i].place, c = points[i + 1].place, d = points[i + 2].place;
			constexpr int parts = 24;
			for (int part = 1; part < parts; ++part) {
				const float t = float(part) / parts, s = 1 - t;
				line.push_back(a * (s * s * s) + b * (3 * s * s * t) + c * (3 * s * t * t) + d * (t * t * t));
			}
			++i;
		}
		if (contour.closed) line.push_back(line.front());
		std::size_t part = 0;
		float left = pattern[0];
		pen.moveTo(line.front());
		for (std::size_t i = 1; i < line.size(); ++i) {
			const float length = distance(line[i - 1], line[i]);
			float done = 0;
			const auto at = [&] { return line[i - 1] + (line[i] - line[i - 1]) * (done / length); };
			while (length - done > left) {
				done += left;
				part % 2 == 0 ? pen.lineTo(at()) : pen.moveTo(at());
				left = pattern[++part % pattern.size()];
			}
			left -= length - done;
			if (part % 2 == 0) pen.lineTo(line[i]);
		}
	}
	std::erase_if(pen.contours, [](const Drawing::Contour& contour) { return contour.points.size() < 2; });
	return std::move(pen.contours);
}

class Reader {
public:
	std::vector<Drawing::Shape> shapes;

	Reader(const pugi::xml_node& root, const Transform& toPicture) {
		findGradients(root);
		readBelow(root, Style{}.with(root, toPicture));
	}

private:
	// What an element passes on to those inside it.
	struct Style {
		std::string fill = "#000", stroke = "none";
		float fillOpacity = 1, strokeOpacity = 1, width = 1;
		std::string end = "butt", corner = "miter", rule = "nonzero", dashes = "none";
		Transform toPicture;

		Style with(const pugi::xml_node& node, const Transform& inner) const {
			Style style = *this;
			style.toPicture = toPicture * inner;
			const auto take = [&](const char* name, auto& value) {
				const pugi::xml_attribute given = node.attribute(name);
				if (!given) return;
				if constexpr (std::is_same_v<std::decay_t<decltype(value)>, float>)
					value = Words(given.value()).number();
				else
					value = given.value();
			};
			take("fill", style.fill);
			take("stroke", style.stroke);
			take("fill-opacity", style.fillOpacity);
			take("stroke-opacity", style.strokeOpacity);
			take("stroke-width", style.width);
			take("stroke-linecap", style.end);
			take("stroke-linejoin", style.corner);
			take("stroke-dasharray", style.dashes);
			take("fill-rule", style.rule);
			float opacity = 1;
			take("opacity", opacity);
			style.fillOpacity *= opacity;
			style.strokeOpacity *= opacity;
			return style;
		}
	};

	void findGradients(const pugi::xml_node& node) {
		for (const pugi::xml_node& child : node.children()) {
			if (contains(child.name(), "Gradient")) gradients[child.attribute("id").value()] = child;
			findGradients(child);
		}
	}

	void readBelow(const pugi::xml_node& parent, const Style& above) {
		for (const pugi::xml_node& node : parent.children()) {
			const std::string kind = node.name();
			if (node.type() != pugi::node_element || kind == "defs" || kind == "title" || contains(kind, "Gradient"))
				continue;
			const Style style = above.with(node, readTransform(node.attribute("transform").value()));
			if (kind == "g")
				readBelow(node, style);
			else if (kind == "path")
				add(readPath(node.attribute("d").value()), style);
			else if (kind == "rect")
				add(readRectangle(node), style);
			else if (kind == "circle" || kind == "ellipse")
				add(readEllipse(node), style);
			else if (kind == "line")
				add(readLine(node), style);
			else if (kind == "polygon" || kind == "polyline")
				add(readPolygon(node), style);
			else
				refuse("<" + kind + ">");
		}
	}

	void add(Contours contours, const Style& style) {
		std::erase_if(contours, [](const Drawing::Contour& contour) { return contour.points.size() < 2; });
		if (contours.empty()) return;
		const Rect extent = extentOf(contours);
		Drawing::Shape shape;
		shape.fill = paint(style.fill, style.fillOpacity, extent, style.toPicture);
		shape.stroke = paint(style.stroke, style.strokeOpacity, extent, style.toPicture);
		shape.alternating = style.rule == "evenodd";
		if (style.end != "butt") shape.end = style.end == "round" ? Drawing::End::Round : Drawing::End::Square;
		if (style.corner != "miter")
			shape.corner = style.corner == "round" ? Drawing::Corner::Round : Drawing::Corner::Bevel;
		const Vec3 &x = style.toPicture.x, &y = style.toPicture.y;
		shape.width = style.width * std::sqrt(std::abs(x.x * y.y - x.y * y.x));
		if (shape.stroke.isSeen()) {
			std::vector<float> pattern;
			for (Words words(style.dashes.c_str()); words.isNumber();)
				pattern.push_back(std::max(0.01f, words.number()));
			if (pattern.size() % 2 == 1) pattern.insert(pattern.end(), pattern.begin(), pattern.end());
			shape.strokes = pattern.empty() ? contours : dashed(contours, pattern);
			std::ranges::stable_partition(shape.strokes, &Drawing::Contour::closed);
		}
		shape.contours = std::move(contours);
		for (Contours* part : {&shape.contours, &shape.strokes})
			for (Drawing::Contour& contour : *part)
				for (auto& point : contour.points) point.place = style.toPicture * point.place;
		shapes.push_back(std::move(shape));
	}

	Drawing::Paint paint(const std::string& text, float opacity, const Rect& extent, const Transform& toPicture) const {
		if (text == "none" || text == "transparent") return {};
		if (!text.starts_with("url(#")) return {color(text, opacity), nullptr};
		const auto known = gradients.find(text.substr(5, text.find(')') - 5));
		if (known == gradients.end()) refuse("\"" + text + "\" without that gradient");
		return {{1, 1, 1, opacity}, gradient(known->second, extent, toPicture)};
	}

	static std::shared_ptr<const Drawing::Gradient> gradient(
		const pugi::xml_node& node, const Rect& extent, const Transform& toPicture) {
		auto made = std::make_shared<Drawing::Gradient>();
		for (const pugi::xml_node& stop : node.children("stop"))
			made->stops.emplace_back(number(stop, "offset"),
				color(stop.attribute("stop-color").as_string("#000"), number(stop, "stop-opacity", 1)));
		if (made->stops.empty()) refuse("a gradient without colours");
		Transform own; // from the gradient's own units to those of its line or circle
		made->round = std::strcmp(node.name(), "radialGradient") == 0;
		if (made->round) {
			const float radius = number(node, "r", 0.5f);
			own = {{radius, 0}, {0, radius}, {0, 0, 1}, {number(node, "cx", 0.5f), number(node, "cy", 0.5f)}};
		} else {
			const Vec2 from{number(node, "x1"), number(node, "y1")}, to{number(node, "x2", 1), number(node, "y2")};
			const Vec2 way = to - from;
			own = {way, Vec2{-way.y, way.x}, {0, 0, 1}, from};
		}
		own = readTransform(node.attribute("gradientTransform").value()) * own;
		if (std::strcmp(node.attribute("gradientUnits").value(), "userSpaceOnUse") != 0)
			own = Transform{{std::max(extent.width, 0.01f), 0}, {0, std::max(extent.height, 0.01f)}, {0, 0, 1},
					  {extent.left, extent.bottom}} *
				own;
		made->toOwn = (toPicture * own).inverse();
		return made;
	}

	static Color color(const std::string& text, float opacity) {
		std::string digits = text.substr(text.empty() ? 0 : 1);
		if (digits.size() == 3) digits = {digits[0], digits[0], digits[1], digits[1], digits[2], digits[2]};
		std::uint32_t value = 0;
		const auto [rest, error] = std::from_chars(digits.data(), digits.data() + digits.size(), value, 16);
		if (text[0] != '#' || digits.size() != 6 || error != std::errc() || rest != digits.data() + 6)
			refuse("the colour \"" + text + "\": it takes #RRGGBB");
		Color color = Color::hex(value);
		color.a = opacity;
		return color;
	}

	std::map<std::string, pugi::xml_node> gradients;
};

} // namespace

Drawing Drawing::read(const std::string& svg) {
	pugi::xml_document file;
	if (const auto result = file.load_string(svg.c_str()); !result) throw std::runtime_error(result.description());
	const pugi::xml_node root = file.child("svg");
	Drawing drawing;
	drawing.natural = {number(root, "width"), number(root, "height")};
	if (drawing.natural.x < 1 || drawing.natural.y < 1) throw std::runtime_error("it has no width and height");
	Rect view{0, 0, drawing.natural.x, drawing.natural.y};
	if (const pugi::xml_attribute given = root.attribute("viewBox")) {
		Words words(given.value());
		const Vec2 from = words.place(), size = words.place();
		view = {from.x, from.y, size.x, size.y};
	}
	const Vec2 scale{drawing.natural.x / view.width, drawing.natural.y / view.height};
	drawing.shapes =
		Reader(root, {{scale.x, 0}, {0, scale.y}, {0, 0, 1}, {-view.left * scale.x, -view.bottom * scale.y}}).shapes;
	return drawing;
}

} // namespace engine
