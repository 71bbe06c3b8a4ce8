#include "engine/graphics/Drawing.h"
#include "engine/core/Resources.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace engine;

namespace {

Drawing drawing(const std::string& shapes) {
	return Drawing::read("<svg width='40' height='20' viewBox='0 0 20 10'>" + shapes + "</svg>");
}

// Places are in the file's own units, each two pixels of the picture.
std::uint32_t at(const Pixels& picture, float x, float y) { // as AARRGGBB
	const std::uint32_t pixel = picture.at(int(x * 2), int(y * 2));
	return (pixel & 0xFF00FF00) | (pixel & 255) << 16 | (pixel >> 16 & 255);
}

TEST(DrawingTest, EachShapeCoversItsPlace) {
	constexpr std::uint32_t red = 0xFFFF0000, blue = 0xFF0000FF, none = 0;
	struct Case {
		const char* shapes;
		float x, y;
		std::uint32_t color;
	};
	for (const auto& [shapes, x, y, color] : {
			 Case{"<rect x='2' y='2' width='8' height='6' rx='3' fill='#f00'/>", 5, 5, red},
			 {"<rect x='2' y='2' width='8' height='6' rx='3' fill='#f00'/>", 2, 2, none},
			 {"<ellipse cx='10' cy='5' rx='9' ry='3' fill='#f00'/>", 3, 5, red},
			 {"<path d='M2 2h6v6h-6z M4 4v2h2v-2z' fill='#FF0000'/>", 5, 5, none}, // winds the other way round
			 {"<path d='M2 2h6v6h-6z M4 4h2v2h-2z' fill='#FF0000'/>", 5, 5, red},
			 {"<path d='M2 2h6v6h-6z M4 4h2v2h-2z' fill='#FF0000' fill-rule='evenodd'/>", 5, 5, none},
			 {"<path d='M5 5a4 4 0 0110 0z' fill='#f00'/>", 10, 2, red}, // the upper half of a circle
			 {"<path d='M5 5a4 4 0 0110 0z' fill='#f00'/>", 10, 7, none},
			 {"<path d='M2 5 Q10 -5 18 5 T20 5' fill='none' stroke='#f00' stroke-width='2'/>", 10, 0, red},
			 {"<path d='M2 2 H18 M2 8 H18' stroke='#f00' stroke-width='2'/>", 10, 2, red}, // both lines
			 {"<path d='M2 2 H18 M2 8 H18' stroke='#f00' stroke-width='2'/>", 10, 8, red},
			 {"<path d='M0 5 H20' stroke='#f00' stroke-width='2' stroke-dasharray='4 4'/>", 2, 5, red},
			 {"<path d='M0 5 H20' stroke='#f00' stroke-width='2' stroke-dasharray='4 4'/>", 6, 5, none},
			 {"<g fill='#f00' transform='translate(10 5) rotate(90)'><rect width='4' height='9'/></g>", 3, 7, red},
			 {"<rect width='20' height='10' fill='#f00'/><circle cx='5' cy='5' r='2' fill='#00f'/>", 5, 5, blue},
		 })
		EXPECT_EQ(at(drawing(shapes).paint(1), x, y), color) << shapes;
}

TEST(DrawingTest, AGradientFollowsItsShape) {
	const Pixels across = drawing("<linearGradient id='g'><stop offset='0' stop-color='#000'/>"
								  "<stop offset='100%' stop-color='#fff'/></linearGradient>"
								  "<rect width='20' height='10' fill='url(#g)'/>")
							  .paint(1);
	EXPECT_EQ(at(across, 10, 1), at(across, 10, 8));
	EXPECT_NEAR(int(at(across, 5, 5) & 255), 64, 6);
	EXPECT_NEAR(int(at(across, 15, 5) & 255), 192, 6);
	const Pixels round = drawing("<radialGradient id='g'><stop offset='0' stop-color='#fff'/>"
								 "<stop offset='1' stop-color='#fff' stop-opacity='0'/></radialGradient>"
								 "<circle cx='10' cy='5' r='5' fill='url(#g)'/>")
							 .paint(4);
	EXPECT_GT(round.at(80, 40) >> 24, 250u);
	EXPECT_NEAR(int(round.at(80, 20) >> 24), 128, 6);
	EXPECT_NEAR(int(round.at(100, 40) >> 24), 128, 6);
}

TEST(DrawingTest, ItIsAsSharpAsItsScale) {
	const Drawing halves = drawing("<path d='M0 0 C5 0 15 0 20 0 V10 H0 Z' fill='#f00'/>");
	for (const float scale : {0.25f, 1.f, 1.40625f, 60.f}) {
		const Pixels picture = halves.paint(scale);
		EXPECT_EQ(picture.width, int(std::ceil(40 * scale)));
		EXPECT_EQ(picture.at(picture.width / 2, picture.height / 2), 0xFF0000FFu) << scale;
	}
}

TEST(DrawingTest, WhatItCantDrawIsNamed) {
	for (const char* shapes : {"<text>No</text>", "<rect width='4' height='4' fill='tomato'/>", "<path d='M0 0 L1'/>",
			 "<path d='5 5'/>", "<rect width='1' height='1' fill='url(#missing)'/>"})
		EXPECT_THROW(drawing(shapes), std::runtime_error) << shapes;
	EXPECT_THROW(Drawing::read("<svg"), std::runtime_error);
}

TEST(DrawingTest, EverySpriteCanBeRead) {
	for (const std::string& file : Resources::list("sprites")) {
		if (!file.ends_with(".svg")) continue;
		EXPECT_NO_THROW(Drawing::read(Resources::read(file))) << file;
	}
}

} // namespace
