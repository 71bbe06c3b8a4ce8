#include "engine/widgets/Label.h"

#include "engine/core/Text.h"
#include "engine/graphics/Lettering.h"
#include "engine/graphics/Texture.h"

#include <algorithm>
#include <cctype>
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
		std::size_t source; // in the text with markup, after the mark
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

	// The place in the text with markup for one in the plain text.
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

// No screen shows more bytes in a line, or more lines; text from elsewhere may be endless.
constexpr std::size_t longestLine = 1000;
constexpr std::size_t mostLines = 1000;

std::size_t linesIn(float height, float size) {
	return std::max<std::size_t>(1, std::size_t((height + 1) / Lettering::lineHeight(size)));
}

std::size_t characterStart(const std::string& text, std::size_t place) {
	for (int i = 0; i < 3 && place > 0 && (text[place] & 0xC0) == 0x80; ++i) --place;
	return place;
}

bool isLetter(unsigned char byte) {
	return std::isalpha(byte) || byte >= 0x80;
}

// Chinese and related scripts, and symbols: characters of three or four bytes that need no blanks between them.
bool standsAlone(const std::string& text, std::size_t at) {
	const auto lead = static_cast<unsigned char>(text[at]);
	return lead >= 0xE3 || (lead == 0xE2 && at + 1 < text.size() && static_cast<unsigned char>(text[at + 1]) >= 0xBA);
}

// Whether a line may end before this place, dropping a blank there. It may after a word's hyphen, but not in "4-4-2".
bool mayBreak(const std::string& text, std::size_t at) {
	if (at < text.size() && text[at] == ' ') return true;
	if (at == text.size() || (text[at] & 0xC0) == 0x80) return false;
	if (at > 1 && text[at - 1] == '-' && isLetter(text[at - 2]) && isLetter(text[at])) return true;
	return standsAlone(text, at) || standsAlone(text, characterStart(text, at - 1));
}

struct Lines {
	std::vector<Span> spans;
	bool wordBroken = false; // one was wider than a line
};

// The text's own lines, broken at the width if there is one: between words if possible, else after any character.
Lines breakLines(const std::string& text, const Font& font, float width, std::size_t most = mostLines) {
	Lines broken;
	auto& lines = broken.spans;
	for (std::size_t from = 0; from <= text.size() && lines.size() < most;) {
		std::size_t to = std::min(text.find('\n', from), text.size());
		std::size_t next = to + 1;
		if (to - from > longestLine) to = next = characterStart(text, from + longestLine);
		if (width > 0) {
			// The narrowest letters are a fifth as wide as their size.
			const std::size_t bytes = std::size_t(width / font.size * 5 + 1) * 4;
			const std::string rest = text.substr(from, std::min(to - from, bytes));
			const std::size_t fits = font.fitting(rest, width);
			if (fits < to - from) {
				std::size_t end = fits;
				while (end > 0 && !mayBreak(rest, end)) --end;
				if (end == 0) {
					broken.wordBroken = true;
					end = 1; // every line holds a character, however narrow it is
					while (end < rest.size() && (rest[end] & 0xC0) == 0x80) ++end;
					end = std::max(end, fits);
				}
				to = next = from + end;
				if (end < rest.size() && rest[end] == ' ') ++next;
			}
		}
		lines.push_back({from, to});
		from = next;
	}
	return broken;
}

// Breaks the text at the room's width. The letters get smaller, but stay legible, if that saves a word from being
// broken or makes all lines fit the height. Otherwise there may be one line too many.
std::vector<Span> wrapLines(const std::string& text, Font& font, Vec2 room) {
	std::optional<std::pair<Lines, Font>> best;
	for (Font tried = font;; tried.size = std::max(smallestLetters, tried.size - 1)) {
		const std::size_t most = room.y > 0 ? std::min(mostLines, linesIn(room.y, tried.size)) : mostLines;
		Lines lines = breakLines(text, tried, room.x, most + 1);
		const bool fits = !lines.wordBroken && lines.spans.size() <= most;
		if (!best || fits || (best->first.wordBroken && !lines.wordBroken)) best = {std::move(lines), tried};
		if (fits || tried.size <= smallestLetters) break;
	}
	font = best->second;
	return std::move(best->first.spans);
}

// Breaks the text into as many lines as these, but of about equal length, so that the last isn't a single word.
std::vector<Span> evenLines(const std::string& text, const Font& font, float width, std::vector<Span> lines) {
	constexpr std::size_t longest = 8; // longer texts are read as a page
	if (lines.size() < 2 || lines.size() > longest) return lines;
	for (float tooNarrow = width / 2; width - tooNarrow > font.size / 4;) {
		const float tried = (tooNarrow + width) / 2;
		Lines even = breakLines(text, font, tried, lines.size() + 1);
		const bool atHyphen = std::ranges::any_of(
			even.spans, [&](const Span& line) { return line.to > line.from && text[line.to - 1] == '-'; });
		if (even.wordBroken || atHyphen || even.spans.size() > lines.size()) {
			tooNarrow = tried;
		} else {
			width = tried;
			lines = std::move(even.spans);
		}
	}
	return lines;
}

std::string textOf(const std::string& text, const Span& span) {
	return text.substr(span.from, span.to - span.from);
}

// The letter size at which the lines fit the room, as long as they stay legible. A room of 0 has no limit.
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

void Label::setAlign(Align value) {
	alignment = value;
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
	std::vector<Span> spans =
		fitting == Fit::Wrap ? wrapLines(plain.text, font, given) : breakLines(plain.text, font, 0).spans;
	if (fitting == Fit::Shrink) font.size = shrunkSize(plain.text, spans, font, given);
	bool shortened = false;
	if (fitting == Fit::Wrap && given.y > 0 && spans.size() > linesIn(given.y, font.size)) {
		spans.resize(linesIn(given.y, font.size));
		shortened = true;
	}
	if (fitting == Fit::Wrap && alignment == Align::Centre && !shortened)
		spans = evenLines(plain.text, font, given.x, std::move(spans));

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
					font.width(plain.text.substr(span.from, from - span.from))});
			from = std::max(from, end);
		};
		for (const Plain::Change& change : plain.changes) {
			if (change.at >= to) break;
			add(change.at);
			color = change.color;
		}
		add(to);
		if (cut) {
			if (line.pieces.empty()) line.pieces.push_back({{}, color, 0});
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
		shown += line.text();
	}
	return shown;
}

std::string Label::Line::text() const {
	std::string all;
	for (const Piece& piece : pieces) all += piece.text;
	return all;
}

bool Label::hasRoom(const std::string& line) const {
	return given.x <= 0 || Font{letters, bold}.width(line) <= given.x;
}

std::size_t Label::charactersBefore(float x) const {
	if (lines.empty()) return 0;
	const std::string shown = shownText();
	const std::string line = shown.substr(0, shown.find('\n'));
	const Font font{shownLetters, bold};
	const float room = x - leftOf(lines.front());
	std::size_t end = room > 0 ? font.fitting(line, room) : 0;
	if (end < line.size()) { // the next character counts from its middle on
		const std::size_t next = end + characterSize(line.substr(end));
		if (font.width(line.substr(0, end)) + font.width(line.substr(0, next)) < 2 * room) end = next;
	}
	return length(line.substr(0, end));
}

bool Label::wrap(const std::string& text, std::string& fitting) const {
	const Plain plain(text, verbatim);
	Font font{letters, bold};
	const std::vector<Span> spans = wrapLines(plain.text, font, given);
	const std::size_t count = given.y > 0 ? std::min(spans.size(), linesIn(given.y, font.size)) : spans.size();
	fitting.clear();
	for (std::size_t i = 0; i < count; ++i) {
		if (i > 0) fitting += '\n';
		const std::size_t from = i == 0 ? 0 : plain.sourceOf(spans[i].from), to = plain.sourceOf(spans[i].to);
		fitting += text.substr(from, to - from);
	}
	if (count == spans.size()) fitting += text.substr(std::min(text.size(), plain.sourceOf(spans.back().to)));
	return count == spans.size();
}

float Label::leftOf(const Line& line) const {
	const float rest = width() - line.width;
	return bounds().left + (alignment == Align::Left ? 0 : alignment == Align::Centre ? rest / 2 : rest);
}

void Label::draw(Canvas& canvas, Color faded) {
	if (content.empty()) return;
	const Rect place = bounds();
	const float height = Lettering::lineHeight(shownLetters);
	float top = place.centre().y + height * float(lines.size()) / 2;
	const auto colored = [&](const Color& color) { return Color{color.r, color.g, color.b, color.a * faded.a}; };
	for (Line& line : lines) {
		top -= height;
		if (line.pieces.empty()) continue;
		const Vec2 corner{leftOf(line), top};
		if (outline) {
			if (!line.outline)
				line.outline = Lettering::picture(line.text(), shownLetters, bold, std::max(1.5f, shownLetters / 14));
			const Color around = colored(*outline);
			drawPicture(canvas, *line.outline, corner, {{line.outline->size().x, around, around}});
		}
		if (!line.picture) line.picture = Lettering::picture(line.text(), shownLetters, bold);
		std::vector<Strip> strips;
		for (const Piece& piece : line.pieces) {
			if (!strips.empty()) strips.back().right = Lettering::margin + piece.left;
			const Color upper = piece.color ? colored(*piece.color) : faded;
			strips.push_back({line.picture->size().x, upper, piece.color || !lower ? upper : colored(*lower)});
		}
		drawPicture(canvas, *line.picture, corner, strips);
	}
}

void Label::drawPicture(Canvas& canvas, const Texture& picture, Vec2 corner, const std::vector<Strip>& strips) const {
	const Vec2 size = picture.size(), origin = corner - Vec2{Lettering::margin, Lettering::margin};
	const Transform& world = node().world();
	std::vector<Vertex> vertices;
	std::vector<int> indices;
	vertices.reserve(strips.size() * 4);
	indices.reserve(strips.size() * 6);
	float left = 0;
	for (const auto& [right, upper, lower] : strips) {
		const int first = int(vertices.size());
		const auto add = [&](float x, float y, const Color& color) {
			vertices.push_back({world * Vec3(origin.x + x, origin.y + y), color, {x / size.x, 1 - y / size.y}});
		};
		add(left, 0, lower);
		add(right, 0, lower);
		add(right, size.y, upper);
		add(left, size.y, upper);
		for (const int index : {0, 1, 2, 0, 2, 3}) indices.push_back(first + index);
		left = right;
	}
	canvas.triangles(&picture, vertices, indices);
}

} // namespace engine
