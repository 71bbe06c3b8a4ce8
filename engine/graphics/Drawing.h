#pragma once

#include "engine/core/Vector.h"
#include "engine/graphics/Pixels.h"

#include <memory>
#include <string>
#include <vector>

namespace engine {

// A picture made of shapes, read from an SVG file and painted at any scale. assets/sprites/README.md tells what such a
// file may hold.
class Drawing {
public:
	static Drawing read(const std::string& svg); // throws, naming what it can't read

	Vec2 size() const { return natural; }
	Pixels paint(float pixelsPerUnit) const; // the last row and column may reach past the picture's edge

	// Places are in units from the upper left corner of the picture, y down.
	struct Contour {
		struct Point {
			Vec2 place;
			bool bends = false; // two of these between two other points bend the curve, and don't lie on it
		};
		std::vector<Point> points;
		bool closed = false;
	};
	struct Gradient {
		std::vector<std::pair<float, Color>> stops; // from 0 to 1
		bool round = false;                         // from the origin to a distance of 1, otherwise along x from 0 to 1
		Transform toOwn;                            // from places in the picture
	};
	struct Paint {
		Color color{0, 0, 0, 0};
		std::shared_ptr<const Gradient> gradient; // replaces the colour, whose alpha still counts
		bool isSeen() const { return color.a > 0; }
	};
	enum class End { Butt, Round, Square };
	enum class Corner { Miter, Round, Bevel };
	struct Shape {
		std::vector<Contour> contours;
		bool alternating = false; // what lies inside two contours is outside
		Paint fill;
		Paint stroke;
		std::vector<Contour> strokes; // the lines to draw, closed ones first
		float width = 1;
		End end = End::Butt;
		Corner corner = Corner::Miter;
	};

private:
	Vec2 natural;
	std::vector<Shape> shapes; // rearmost first
};

} // namespace engine
