#include "engine/graphics/Screen.h"

#include "TemporaryFolder.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/DeviceCanvas.h"
#include "engine/graphics/PixelCanvas.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Recording.h"
#include "engine/graphics/Scene.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdlib>
#include <fstream>
#include <iterator>

#ifdef __SANITIZE_ADDRESS__
#include <sanitizer/lsan_interface.h>
#endif

using namespace engine;

namespace {

struct ScreenTest : testing::Test {
	Stage stage;
	Screen screen{stage, {.width = 1024, .height = 768}};
};

TEST_F(ScreenTest, ItIs768UnitsHighWhateverItsPixels) {
	struct Case {
		int width, height;
		float units;
		bool wide;
	};
	for (const auto& [width, height, units, wide] :
		{Case{1024, 768, 1024, false}, {2732, 1536, 1366, true}, {960, 720, 1024, false}, {1152, 768, 1152, true}}) {
		screen.resize(width, height);
		EXPECT_NEAR(screen.width(), units, 0.01f);
		EXPECT_EQ(screen.isWide(), wide) << width;
		EXPECT_NEAR(screen.unitsPerPixel(), 768.f / float(height), 1e-6f);
		EXPECT_NEAR(screen.toUnits({0, 0}).x, -units / 2, 0.01f);
		EXPECT_NEAR(screen.toUnits({0, 0}).y, 384, 0.01f);
	}
}

TEST_F(ScreenTest, AWindowOfAStrangeShapeHasBars) {
	Polygon& ground = Node::create("ground").add<Polygon>();
	for (const Vec2 corner : {Vec2{0, 2000}, {2000, -2000}, {-2000, -2000}}) ground.corners.push_back({corner, {}});
	const auto isBar = [&](int x, int y) { return screen.picture().at(x, y) == 0xFF2E1B0E; };
	screen.resize(512, 768);
	EXPECT_NEAR(screen.width(), Screen::narrowest, 0.01f);
	EXPECT_NEAR(screen.toUnits({0, 192}).y, 384, 0.01f);
	EXPECT_TRUE(isBar(256, 190));
	EXPECT_FALSE(isBar(256, 194));
	screen.resize(2000, 768);
	EXPECT_NEAR(screen.width(), Screen::widest, 0.01f);
	EXPECT_TRUE(isBar(166, 384));
	EXPECT_FALSE(isBar(170, 384));
}

TEST_F(ScreenTest, AStretchedPictureReachesItsEdges) {
	screen.resize(1440, 810);
	Sprite& cover = Node::create("cover").add<Sprite>();
	cover.setSprite("cover");
	cover.setSize({screen.width(), Screen::height});
	const Pixels picture = screen.picture();
	EXPECT_EQ(picture.at(1439, 809), picture.at(720, 405));
}

TEST_F(ScreenTest, WhatAPlayerWouldSeeIsSavedAsPng) {
	const TemporaryFolder folder;
	const std::string file = folder.path("screen.png");
	screen.save(file);
	std::ifstream stream(file, std::ios::binary);
	const Pixels saved = Pixels::decode({std::istreambuf_iterator<char>(stream), {}});
	EXPECT_EQ(saved.width, 1024);
	EXPECT_EQ(saved.data, screen.picture().data);
	EXPECT_THROW(screen.save("/no/such/folder/picture.png"), std::runtime_error);
}

TEST_F(ScreenTest, TheCameraPlacesTheWorldOnTheScreen) {
	Camera& camera = Node::create("camera").add<Camera>();
	camera.viewAngle = 90;
	camera.node().setPosition({0, 10, -20});
	EXPECT_NEAR(camera.toScreen({0, 10, 0}).x, 0, 1e-3f);
	EXPECT_NEAR(camera.toScreen({20, 30, 0}).x, 384, 0.1f); // the corner of what a right angle sees
	EXPECT_NEAR(camera.toScreen({20, 30, 0}).y, 384, 0.1f);
	EXPECT_NEAR(camera.scaleAt({0, 0, 20}), camera.scaleAt({0, 0, 0}) / 2, 1e-3f);
	EXPECT_TRUE(camera.sees({0, 0, 0}));
	EXPECT_FALSE(camera.sees({0, 10, -21}));
	camera.node().setRotation({45, 0, 0}); // looks down
	EXPECT_NEAR(camera.toScreen({0, 0, -10}).y, 0, 0.1f);
}

TEST_F(ScreenTest, ItIsKnownWhereAPictureDiffersFromTheLast) {
	const auto record = [&] {
		Recording picture;
		drawScene(picture, screen.visible());
		return picture;
	};
	const auto addPlate = [&](Vec2 place) -> Node& {
		Node& node = Node::create("plate");
		node.setPosition(place);
		node.add<Sprite>().setSprite("star");
		return node;
	};
	addPlate({0, 0});
	Node& moving = addPlate({300, 0});
	Node& hidden = addPlate({-300, 0});
	Label& label = Node::create("label").add<Label>();
	label.node().setPosition({0, 200});
	label.setText("1:0");
	const Recording first = record();
	EXPECT_TRUE(record().changesSince(first).empty());
	label.setText("0:1"); // as wide as before
	const auto written = record().changesSince(first);
	ASSERT_EQ(written.size(), 1u);
	EXPECT_TRUE(written[0].contains({0, 200}));
	EXPECT_FALSE(written[0].contains({0, 0}));
	moving.setPosition({300, 300});
	hidden.setActive(false);
	const auto all = record().changesSince(first);
	const auto changed = [&](Vec2 place) {
		return std::ranges::any_of(all, [&](const Rect& area) { return area.contains(place); });
	};
	for (const Vec2 place : {Vec2{0, 200}, {300, 0}, {300, 300}, {-300, 0}}) EXPECT_TRUE(changed(place));

	// Painted in two halves, the picture is the same as painted whole.
	Pixels whole(1024, 768), parts(1024, 768);
	MemoryCanvas canvas(whole, 1), again(parts, 1);
	drawScene(canvas, screen.visible());
	for (const Rect& half : {Rect{-512, -384, 500, 768}, {-12, -384, 524, 768}}) {
		again.pushClip(half);
		record().draw(again, half);
		again.popClip();
	}
	EXPECT_EQ(whole.data, parts.data);
}

// Graphics drivers keep some memory until the very end: that isn't a leak of ours.
struct DriversMemory {
#ifdef __SANITIZE_ADDRESS__
	DriversMemory() {
		__lsan_disable();
	}
	~DriversMemory() {
		__lsan_enable();
	}
#else
	DriversMemory() {}
#endif
};

// The window of a driver without a display, drawn by whatever graphics device the machine has.
TEST(WindowTest, TheGraphicsDeviceShowsTheSameAsThePainter) {
	Stage stage;
	Node& panel = Node::create("panel");
	panel.add<Panel>().setSize({900, 600});
	float x = -500;
	for (const char* name : {"panel", "blue_btn_bg", "head_01", "star", "progress_fill"}) {
		Node& node = Node::create(name, &panel);
		node.setPosition({x += 150, 100});
		node.add<Sprite>().setSprite(name);
		node.get<Sprite>()->setSize({140, 120});
		node.get<Sprite>()->setAlpha(0.8f);
		Node& turned = Node::create(name, &panel);
		turned.setPosition({x, -150});
		turned.setRotation({0, 0, 20});
		turned.add<Sprite>().setSprite(name);
		turned.get<Sprite>()->gray = true;
	}
	Label& label = Node::create("label", &panel).add<Label>();
	label.setText("Hamburg [FFC93C]3:2[-] Porto");
	label.outline = Color::hex(0x0A1626);

	Screen::Options options{.width = 1024, .height = 768};
	const Pixels painted = std::make_unique<Screen>(stage, options)->picture();
	const DriversMemory uncounted;
	options.window = options.anyDevice = true;
	setenv("SDL_VIDEODRIVER", "offscreen", 0);
	std::unique_ptr<Screen> window;
	try {
		window = std::make_unique<Screen>(stage, options);
	} catch (const std::exception& error) {
		GTEST_SKIP() << error.what();
	}
	window->draw();
	const Pixels drawn = window->picture();
	EXPECT_LE(DeviceCanvas::lastPieces, 2) << "all pictures share a page";
	ASSERT_EQ(drawn.data.size(), painted.data.size());
	int different = 0;
	for (std::size_t i = 0; i < drawn.data.size(); ++i)
		for (int shift = 0; shift < 24; shift += 8)
			different += std::abs(int(drawn.data[i] >> shift & 255) - int(painted.data[i] >> shift & 255)) > 12;
	EXPECT_LT(different, 100); // of some 800,000: single pixels on slanting edges
}

} // namespace
