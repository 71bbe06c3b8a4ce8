#include "engine/graphics/Screen.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Pixels.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <iterator>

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
		{Case{1024, 768, 1024, false}, {2732, 1536, 1366, true}, {960, 720, 1024, false}, {1152, 768, 1152, false}}) {
		screen.resize(width, height);
		EXPECT_NEAR(screen.width(), units, 0.01f);
		EXPECT_EQ(screen.isWide(), wide) << width;
		EXPECT_NEAR(screen.unitsPerPixel(), 768.f / float(height), 1e-6f);
		EXPECT_NEAR(screen.toUnits({0, 0}).x, -units / 2, 0.01f);
		EXPECT_NEAR(screen.toUnits({0, 0}).y, 384, 0.01f);
	}
}

TEST_F(ScreenTest, WhatAPlayerWouldSeeIsSavedAsPng) {
	const auto file = std::filesystem::temp_directory_path() / "touchline-screen.png";
	screen.save(file);
	std::ifstream stream(file, std::ios::binary);
	const Pixels saved = Pixels::decode({std::istreambuf_iterator<char>(stream), {}});
	std::filesystem::remove(file);
	EXPECT_EQ(saved.width, 1024);
	EXPECT_EQ(saved.data, screen.picture().data);
	EXPECT_THROW(screen.save("/no/such/folder/picture.png"), std::runtime_error);
}

TEST_F(ScreenTest, TheCameraPlacesTheWorldOnTheScreen) {
	Camera& camera = Node::create("camera").add<Camera>();
	camera.viewAngle = 90;
	camera.node().setPosition({0, 10, -20});
	EXPECT_NEAR(camera.toScreen({0, 10, 0}).x, 0, 1e-3f);
	EXPECT_NEAR(camera.toScreen({20, 30, 0}).x, 384, 0.1f); // the corner of a right angle's view
	EXPECT_NEAR(camera.toScreen({20, 30, 0}).y, 384, 0.1f);
	EXPECT_NEAR(camera.scaleAt({0, 0, 20}), camera.scaleAt({0, 0, 0}) / 2, 1e-3f);
	EXPECT_TRUE(camera.sees({0, 0, 0}));
	EXPECT_FALSE(camera.sees({0, 10, -21}));
	camera.node().setRotation({45, 0, 0}); // looks down
	EXPECT_NEAR(camera.toScreen({0, 0, -10}).y, 0, 0.1f);
}

} // namespace
