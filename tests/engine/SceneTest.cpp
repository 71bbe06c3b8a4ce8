#include "engine/core/Stage.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Screen.h"
#include "engine/widgets/Sprite.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

// One unit is one pixel, and the origin is in the middle.
struct SceneTest : testing::Test {
	Stage stage;
	Screen screen{stage, {.width = 1024, .height = 768}};

	static Polygon& square(std::uint32_t color, float size = 20, Node* parent = nullptr) {
		Polygon& polygon = Node::create("square", parent).add<Polygon>();
		polygon.setSize({size, size});
		for (const Vec2 corner : {Vec2{-1, -1}, {1, -1}, {1, 1}, {-1, 1}})
			polygon.corners.push_back({corner * (size / 2), Color::hex(color)});
		return polygon;
	}
	std::uint32_t at(Vec2 place = {0.5f, 0.5f}) const { // as RRGGBB
		const std::uint32_t pixel = screen.picture().at(int(512 + place.x), int(384 - place.y));
		return (pixel & 255) << 16 | (pixel & 0xFF00) | (pixel >> 16 & 255);
	}
};

constexpr std::uint32_t red = 0xFF0000, green = 0x00FF00, ground = 0x0E1B2E;

TEST_F(SceneTest, WhatStandsLaterInTheTreeIsInFront) {
	square(red);
	Polygon& second = square(green);
	EXPECT_EQ(at(), green);
	second.node().setIndex(0);
	EXPECT_EQ(at(), red);
}

TEST_F(SceneTest, OrderComesBeforePanelDepthDepthAndZ) {
	Node& panel = Node::create("panel");
	panel.add<Panel>().setSize({100, 100});
	Polygon& first = square(red, 20, &panel);
	Polygon& second = square(green);
	first.node().setPosition({0, 0, -1});
	EXPECT_EQ(at(), red);
	second.depth = 1;
	EXPECT_EQ(at(), green);
	panel.get<Panel>()->depth = 1;
	EXPECT_EQ(at(), red);
	second.order = 1;
	EXPECT_EQ(at(), green);
	panel.get<Panel>()->order = 2;
	EXPECT_EQ(at(), red);
}

TEST_F(SceneTest, LayersAreDrawnInTreeOrderWhateverTheyHold) {
	Node& lower = Node::create("screen");
	lower.add<Layer>();
	Node& upper = Node::create("overlay");
	upper.add<Layer>();
	square(red, 20, &lower).order = 5;
	square(green, 20, &upper);
	EXPECT_EQ(at(), green);
	upper.setIndex(0);
	EXPECT_EQ(at(), red);
}

TEST_F(SceneTest, APanelClipsAllBelowIt) {
	Node& panel = Node::create("panel");
	panel.add<Panel>().setSize({20, 20});
	Node& inner = Node::create("inner", &panel);
	square(red, 60, &inner);
	EXPECT_EQ(at({9.5f, 0.5f}), red);
	EXPECT_EQ(at({10.5f, 0.5f}), ground);
	panel.get<Panel>()->clipOffset = {10, 0};
	EXPECT_EQ(at({10.5f, 0.5f}), red);
	EXPECT_EQ(at({-1.5f, 0.5f}), ground);
	panel.get<Panel>()->clips = false;
	EXPECT_EQ(at({-1.5f, 0.5f}), red);
}

TEST_F(SceneTest, AlphaFadesAllBelowAndAShadeDarkensWhatIsBehind) {
	Polygon& ground = square(0xFFFFFF, 60);
	Node& fading = Node::create("fading");
	fading.add<Widget>().setAlpha(0.5f);
	square(0x000000, 20, &fading).setAlpha(0.5f);
	EXPECT_EQ(at(), 0xBFBFBFu);
	ground.node().setActive(false);
	fading.get<Widget>()->setAlpha(0);
	EXPECT_EQ(at(), ::ground);
}

TEST_F(SceneTest, ALongListShowsItsRowsWhereverTheyAreMovedTo) {
	Node& panel = Node::create("panel");
	panel.add<Panel>().setSize({20, 20});
	Node& list = Node::create("list", &panel);
	std::vector<Polygon*> rows;
	for (int i = 0; i < 200; ++i) {
		Node& row = Node::create("row", &list);
		row.setPosition({0, -100.f * float(i)});
		row.add<Widget>().setSize({20, 20});
		rows.push_back(&square(red, 20, &row));
	}
	const auto inView = [&](int row) {
		list.setPosition({0, 100.f * float(row)});
		return at();
	};
	EXPECT_EQ(inView(150), red);
	EXPECT_EQ(inView(0), red);
	// Each of these changes happens far outside the clip area.
	Node& far = rows[150]->node();
	far.parent()->setActive(false);
	EXPECT_EQ(inView(150), ground);
	inView(0);
	far.parent()->setActive(true);
	EXPECT_EQ(inView(150), red);
	inView(0);
	far.parent()->setPosition({0, -100000});
	EXPECT_EQ(inView(150), ground);
	EXPECT_EQ(inView(1000), red);
	inView(0);
	square(green, 20, rows[10]->node().parent()).node().setPosition({0, -50000});
	list.setPosition({0, 51000});
	EXPECT_EQ(at(), green);
}

} // namespace
