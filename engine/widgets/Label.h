#pragma once

#include "engine/graphics/Canvas.h"
#include "engine/widgets/Widget.h"

#include <optional>
#include <string>
#include <vector>

namespace engine {

// A text, in which [RRGGBB]…[-] colours a part. `fit` says what happens if it doesn't fit its width.
class Label : public Widget {
public:
	const std::string& text() const { return content; }
	void setText(std::string text);
	void setSize(Vec2 size) override; // 0 in a direction: as large as the text

	void setFontSize(float units);
	void setBold(bool bold);
	enum class Fit {
		Free,   // the text's own lines, whatever the width
		Shrink, // smaller letters, down to 18 units, then cut with "…"
		Wrap,   // lines broken at the width, in smaller letters if that saves a word from being broken or a line from
				// being cut; the height follows unless one is given
		Cut,    // cut with "…"
	};
	Fit fit() const { return fitting; }
	void setFit(Fit fit);
	// For text from other people: no markup, and line breaks only if it wraps.
	void setPlain(bool plain);
	enum class Align { Left, Centre, Right };
	Align align() const { return alignment; }
	void setAlign(Align align); // centred text wraps into lines of about equal length

	std::optional<Color> lower; // the gradient's lower colour; `color` is the upper one
	std::optional<Color> outline;

	Vec2 textSize() const;                       // of the text as shown, known at once
	std::string shownText() const;               // without markup, broken into lines and cut as it is shown
	bool hasRoom(const std::string& line) const; // whether it fits the width in letters of the full size
	// How many characters of the first line are left of a place, in the node's units.
	std::size_t charactersBefore(float x) const;
	// Breaks the text at the widget's width. `fitting` gets the part that fits its height; returns true if that is all.
	bool wrap(const std::string& text, std::string& fitting) const;

	void draw(Canvas& canvas, Color faded) override;

private:
	// Letters of one colour in one line.
	struct Piece {
		std::string text;
		std::optional<Color> color;
		float left; // from the line's beginning
	};
	// All pieces share one picture, so that they are spaced as the font wants it, whatever the size.
	struct Line {
		std::vector<Piece> pieces;
		float width;
		TextureRef picture;
		TextureRef outline;
		std::string text() const;
	};
	// A part of a line's picture, from where the last one ends.
	struct Strip {
		float right;
		Color upper, lower;
	};
	void arrange();
	float leftOf(const Line& line) const;
	void drawPicture(Canvas& canvas, const Texture& picture, Vec2 corner, const std::vector<Strip>& strips) const;

	std::string content;
	float letters = 24;
	bool bold = false;
	bool verbatim = false;
	Fit fitting = Fit::Free;
	Align alignment = Align::Centre;
	Vec2 given; // the size asked for

	std::vector<Line> lines;
	float shownLetters = 24; // smaller than `letters` if the text was shrunk
};

} // namespace engine
