#include "engine/widgets/Label.h"

#include "engine/graphics/Lettering.h"
#include "engine/graphics/Texture.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

namespace engine {

namespace {

constexpr float smallestLetters = 18;
constexpr const char* cutMark = "…";

// A text without its markup, and where its colours begin.
struct Plain {
	std::string text;
	struct Change {
		std::size_t at;     // in `text`
		std::size_t source; // in the text with markup, behind the mark
		std::optional<Color> color;
	};
	std::vector<Change> changes;

	explicit Plain(const std::string& marked, bool verbatim) {
		if (verbatim) {
			text = marked;
			return;
		}
		std::vector<std::optional<Color>> outer{std::nullopt};
		for (std::size_t i = 0; i < marked.size();) {
			std::size_t length = 0;
			if (marked.compare(i, 3, "[-]") == 0) {
				length = 3;
				if (outer.size() > 1) outer.pop_back();
			} else if (isColor(marked, i)) {
				length = 8;
				outer.push_back(Color::hex(std::uint32_t(std::strtoul(marked.substr(i + 1, 6).c_str(), nullptr, 16))));
			}
			if (length == 0) {
				text += marked[i++];
				continue;
			}
			i += length;
			changes.push_back({text.size(), i, outer.back()});
		}
	}

	// The place in the text with markup that belongs to one in the plain text.
	std::size_t sourceOf(std::size_t place) const {
		std::size_t source = place;
		for (const Change& change : changes)
			if (change.at <= place) source = change.source + place - change.at;
		return source;
	}

private:
	static bool isColor(const std::string& text, std::size_t at) {
		return text[at] == '[' && at + 7 < text.size() && text[at + 7] == ']' &&
			std::all_of(text.begin() + std::ptrdiff_t(at) + 1, text.begin() + std::ptrdiff_t(at) + 7,
				[](unsigned char c) { return std::isxdigit(c); });
	}
};

struct Span {
	std::size_t from, to;
};

struct Font {
	float size;
	bool bold;
	float width(const std::string& text) const { return Lettering::width(text, size, bold); }
	std::size_t fitting(const std::string& text, float width) const {
		return Lettering::fitting(text, width, size, bold);
	}
};

// No screen shows more than this many bytes in a line, or lines; what comes from elsewhere may be endless.
constexpr std::size_t longestLine = 1000;
constexpr std::size_t mostLines = 1000;

std::size_t characterStart(const std::string& text, std::size_t place) {
	for (int i = 0; i < 3 && place > 0 && (text[place] & 0xC0) == 0x80; ++i) --place;
	return place;
}

// The text's own lines, broken at the width where there is one: behind a space if possible, else behind any character.
std::vector<Span> breakLines(const std::string& text, const Font& font, float width) {
	std::vector<Span> lines;
	for (std::size_t from = 0; from <= text.size() && lines.size() < mostLines;) {
		std::size_t to = std::min(text.find('\n', from), text.size());
		std::size_t next = to + 1;
		if (to - from > longestLine) to = next = characterStart(text, from + longestLine);
		if (width > 0) {
			// The narrowest letters are a fifth as wide as their size.
			const std::size_t bytes = std::size_t(width / font.size * 5 + 1) * 4;
			const std::string rest = text.substr(from, std::min(to - from, bytes));
			const std::size_t fits = font.fitting(rest, width);
			if (fits < to - from) {
				const std::size_t space = rest.rfind(' ', fits);
				if (space != std::string::npos && space > 0) {
					to = from + space;
					next = to + 1;
				} else {
					std::size_t first = 1; // a character takes its line, however narrow that is
					while (first < rest.size() && (rest[first] & 0xC0) == 0x80) ++first;
					to = next = from + std::max(fits, first);
				}
			}
		}
		lines.push_back({from, to});
		from = next;
	}
	return lines;
}

std::size_t linesIn(float height, float size) {
	return std::max<std::size_t>(1, std::size_t((height + 1) / Lettering::lineHeight(size)));
}

std::string textOf(const std::string& text, const Span& span) {
	return text.substr(span.from, span.to - span.from);
}

// The size at which the lines fit into the room, as long as they stay legible; 0 is room without an end.
float shrunkSize(const std::string& text, const std::vector<Span>& lines, const Font& font, Vec2 room) {
	float part = 1;
	if (room.x > 0)
		for (const Span& line : lines) part = std::min(part, room.x / std::max(room.x, font.width(textOf(text, line))));
	const float height = Lettering::lineHeight(font.size) * float(lines.size());
	if (room.y > 0 && height > room.y + 1) part = std::min(part, room.y / height);
	if (part == 1) return font.size;
	return std::min(font.size, std::max(smallestLetters, std::floor(font.size * part * 2) / 2));
}

} // namespace

void Label::setText(std::string text) {
	if (text == content && !lines.empty()) return;
	content = std::move(text);
	arrange();
}

void Label::setSize(Vec2 size) {
	given = size;
	arrange();
}

void Label::setFontSize(float units) {
	letters = units;
	arrange();
}

void Label::setBold(bool value) {
	bold = value;
	arrange();
}

void Label::setFit(Fit fit) {
	fitting = fit;
	arrange();
}

void Label::setPlain(bool value) {
	verbatim = value;
	arrange();
}

void Label::arrange() {
	Plain plain(content, verbatim);
	if (verbatim && fitting != Fit::Wrap)
		std::ranges::replace_if(
			plain.text, [](char c) { return c == '\n' || c == '\r'; }, ' ');
	Font font{letters, bold};
	const float limit = fitting == Fit::Free ? 0 : given.x;
	std::vector<Span> spans = breakLines(plain.text, font, fitting == Fit::Wrap ? limit : 0);
	if (fitting == Fit::Shrink) font.size = shrunkSize(plain.text, spans, font, given);
	bool shortened = false;
	if (fitting == Fit::Wrap && given.y > 0 && spans.size() > linesIn(given.y, font.size)) {
		spans.resize(linesIn(given.y, font.size));
		shortened = true;
	}

	lines.clear();
	for (const Span& span : spans) {
		std::size_t to = span.to;
		const bool last = &span == &spans.back();
		const bool cut = (last && shortened) || (limit > 0 && font.width(textOf(plain.text, span)) > limit + 0.5f);
		if (cut) {
			to = span.from + font.fitting(textOf(plain.text, span), std::max(0.f, limit - font.width(cutMark)));
			while (to > span.from && plain.text[to - 1] == ' ') --to;
		}
		Line line{};
		std::optional<Color> color;
		std::size_t from = span.from;
		const auto add = [&](std::size_t end) {
			if (end > from)
				line.pieces.push_back({plain.text.substr(from, end - from), color,
					font.width(plain.text.substr(span.from, from - span.from)), {}, {}});
			from = std::max(from, end);
		};
		for (const Plain::Change& change : plain.changes) {
			if (change.at >= to) break;
			add(change.at);
			color = change.color;
		}
		add(to);
		if (cut) {
			if (line.pieces.empty()) line.pieces.push_back({{}, color, 0, {}, {}});
			line.pieces.back().text += cutMark;
		}
		if (!line.pieces.empty()) line.width = line.pieces.back().left + font.width(line.pieces.back().text);
		lines.push_back(std::move(line));
	}
	shownLetters = font.size;
	const Vec2 size = textSize();
	setArea({given.x > 0 ? given.x : size.x, given.y > 0 ? given.y : size.y});
}

Vec2 Label::textSize() const {
	float width = 0;
	for (const Line& line : lines) width = std::max(width, line.width);
	return {width, Lettering::lineHeight(shownLetters) * float(content.empty() ? 0 : lines.size())};
}

std::string Label::shownText() const {
	std::string shown;
	for (const Line& line : lines) {
		if (&line != &lines.front()) shown += '\n';
		for (const Piece& piece : line.pieces) shown += piece.text;
	}
	return shown;
}

bool Label::wrap(const std::string& text, std::string& fitting) const {
	const Plain plain(text, verbatim);
	const std::vector<Span> spans = breakLines(plain.text, {letters, bold}, given.x);
	const std::size_t count = given.y > 0 ? std::min(spans.size(), linesIn(given.y, letters)) : spans.size();
	fitting.clear();
	for (std::size_t i = 0; i < count; ++i) {
		if (i > 0) fitting += '\n';
		const std::size_t from = i == 0 ? 0 : plain.sourceOf(spans[i].from), to = plain.sourceOf(spans[i].to);
		fitting += text.substr(from, to - from);
	}
	if (count == spans.size()) fitting += text.substr(std::min(text.size(), plain.sourceOf(spans.back().to)));
	return count == spans.size();
}

void Label::draw(Canvas& canvas, Color faded) {
	if (content.empty()) return;
	const Rect place = bounds();
	const float height = Lettering::lineHeight(shownLetters);
	float top = place.centre().y + height * float(lines.size()) / 2;
	for (Line& line : lines) {
		float left = place.left;
		if (align == Align::Centre) left += (place.width - line.width) / 2;
		if (align == Align::Right) left += place.width - line.width;
		const auto each = [&](auto&& work) {
			for (Piece& piece : line.pieces) work(piece, Vec2{left + piece.left, top - height});
		};
		// The outlines of all pieces lie below all letters.
		if (outline) {
			Color around = *outline;
			around.a *= faded.a;
			each([&](Piece& piece, Vec2 corner) {
				if (!piece.outline)
					piece.outline =
						Lettering::picture(piece.text, shownLetters, bold, std::max(1.5f, shownLetters / 14));
				drawPicture(canvas, *piece.outline, corner, around, around);
			});
		}
		each([&](Piece& piece, Vec2 corner) {
			if (!piece.picture) piece.picture = Lettering::picture(piece.text, shownLetters, bold);
			const auto colored = [&](const Color& color) {
				return Color{color.r, color.g, color.b, color.a * faded.a};
			};
			const Color upper = piece.color ? colored(*piece.color) : faded;
			drawPicture(canvas, *piece.picture, corner, upper, piece.color || !lower ? upper : colored(*lower));
		});
		top -= height;
	}
}

void Label::drawPicture(Canvas& canvas, const Texture& picture, Vec2 corner, Color upper, Color lower) const {
	const float left = corner.x - Lettering::margin, bottom = corner.y - Lettering::margin;
	const float right = left + picture.size().x, top = bottom + picture.size().y;
	const Transform& world = node().world();
	const Vertex vertices[] = {{world * Vec3(left, bottom), lower, {0, 1}},
		{world * Vec3(right, bottom), lower, {1, 1}}, {world * Vec3(right, top), upper, {1, 0}},
		{world * Vec3(left, top), upper, {0, 0}}};
	static constexpr int indices[] = {0, 1, 2, 0, 2, 3};
	canvas.triangles(&picture, vertices, indices);
}

} // namespace engine
