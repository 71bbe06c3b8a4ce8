#pragma once

#include "engine/graphics/Canvas.h"
#include "engine/graphics/Pixels.h"
#include "engine/widgets/Widget.h"

#include <string>
#include <vector>

namespace engine {

// A picture by name. An unknown name shows a stand-in of the right size, an empty one nothing.
class Sprite : public Widget {
public:
	const std::string& sprite() const { return picture; }
	void setSprite(const std::string& name); // keeps the size, or takes the picture's own if it has none yet
	static bool exists(const std::string& name);
	void setPixels(const std::string& bytes); // a PNG or JPEG from elsewhere; garbage shows the stand-in
	void setPixels(Pixels pixels);
	void useNaturalSize();

	enum class Fill { Whole, Horizontal, Vertical, Radial };
	Fill fill = Fill::Whole;
	float fillAmount = 1; // 0..1 from the left, from below, or clockwise from the top
	bool flipped = false; // mirrored left to right
	bool gray = false;    // for what is locked or used up

	void draw(Canvas& canvas, Color faded) override;

private:
	void drawSliced(Canvas& canvas, Color faded, float amount) const;
	void drawRadial(Canvas& canvas, Color faded, float amount) const;

	std::string picture;
	TextureRef own;     // from setPixels
	TextureRef texture; // as last drawn
	bool textureIsGray = false;
};

// A filled polygon with a colour per corner, drawn as a fan around the first point.
class Polygon : public Widget {
public:
	struct Corner {
		Vec2 place;
		Color color;
	};
	std::vector<Corner> corners;

	void draw(Canvas& canvas, Color faded) override;
	bool staysInside() const override { return false; }
};

} // namespace engine
