#pragma once

#include "engine/widgets/Widget.h"

#include <optional>
#include <string>

namespace engine {

// Text. Markup: [RRGGBB]…[-] colours a part. What doesn't fit its width is handled as `fit` says.
class Label : public Widget {
public:
	const std::string& text() const { return content; }
	void setText(std::string text);
	void setSize(Vec2 size) override;

	float fontSize() const { return letters; }
	void setFontSize(float units);
	enum class Fit {
		Free,   // the size follows the text, the width given is only the place
		Shrink, // smaller letters, down to 18 units, then cut with "…"
		Wrap,   // lines broken at the width; the height follows unless one is given
		Cut,    // one line, cut with "…"
	};
	void setFit(Fit fit);
	enum class Align { Left, Centre, Right };
	Align align = Align::Centre;

	std::optional<Color> lower; // the gradient's lower colour; `color` is the upper one
	std::optional<Color> outline;

	Vec2 textSize() const; // of the text as shown, known at once
	// Breaks the text into the widget's width and answers the part that fits its height; true if all does.
	bool wrap(const std::string& text, std::string& fitting) const;

	void draw(Canvas& canvas, Color faded) override;

private:
	std::string content;
	float letters = 24;
	Fit fitting = Fit::Free;
};

} // namespace engine
