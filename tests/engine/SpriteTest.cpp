#include "engine/widgets/Sprite.h"

#include "TemporaryFolder.h"
#include "engine/core/Log.h"
#include "engine/core/Resources.h"
#include "engine/core/Stage.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Screen.h"
#include "engine/graphics/Sprites.h"
#include "engine/graphics/Texture.h"

#include <gtest/gtest.h>

#include <cmath>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <memory>

using namespace engine;

namespace {

namespace fs = std::filesystem;

constexpr std::uint32_t red = 0xFF0000, green = 0x00FF00, blue = 0x0000FF, ground = 0x0E1B2E;

std::string svg(const std::string& shapes) {
	return R"(<svg xmlns="http://www.w3.org/2000/svg" width="30" height="30" viewBox="0 0 30 30">)" + shapes + "</svg>";
}
std::string rect(int left, int top, int width, int height, const char* color) {
	return "<rect x='" + std::to_string(left) + "' y='" + std::to_string(top) + "' width='" + std::to_string(width) +
		"' height='" + std::to_string(height) + "' fill='" + color + "'/>";
}

// Pictures of the test's own, on a small screen with one pixel per unit and the origin in the middle.
struct SpriteTest : testing::Test {
	static void SetUpTestSuite() {
		folder = std::make_unique<TemporaryFolder>();
		const fs::path sprites = folder->path("sprites/test");
		fs::create_directories(sprites);
		const auto write = [&](const fs::path& file, const std::string& text) { std::ofstream(file) << text; };
		write(sprites / "framed.svg", svg(rect(0, 0, 30, 30, "#f00") + rect(10, 10, 10, 10, "#0f0")));
		write(sprites / "halves.svg", svg(rect(0, 0, 15, 30, "#f00") + rect(15, 0, 15, 30, "#00f")));
		write(sprites / "levels.svg", svg(rect(0, 0, 30, 15, "#f00") + rect(0, 15, 30, 15, "#00f")));
		write(sprites / "plain.svg", svg(rect(0, 0, 30, 30, "#fff")));
		write(sprites / "large.svg", "<svg width='1000' height='700'>" + rect(0, 0, 1000, 700, "#0f0") + "</svg>");
		write(sprites / "broken.svg", "<svg");
		write(sprites.parent_path() / "slices.csv", "name,left,top,right,bottom\nframed,10,10,10,10\n");
		write(sprites.parent_path() / "composed.csv",
			"name,width,height,layers\n"
			"flag,60,30,\"plain#FF0000@-15,0;plain#0000FF@15,0*0.5\"\n"
			"tinted_*,30,30,{0}#00FF00\n");
		Resources::addRoot(folder->path());
		Sprites::reload();
	}
	static void TearDownTestSuite() {
		folder = nullptr;
		Resources::reload();
		Sprites::reload();
	}

	inline static std::unique_ptr<TemporaryFolder> folder;
	Stage stage;
	Screen screen{stage, {.width = 1024, .height = 768}};
	Sprite& sprite = Node::create("sprite").add<Sprite>();

	std::uint32_t at(float x, float y) const { // as RRGGBB
		const std::uint32_t pixel = screen.picture().at(int(std::floor(512 + x)), int(std::floor(384 - y)));
		return (pixel & 255) << 16 | (pixel & 0xFF00) | (pixel >> 16 & 255);
	}
};

TEST_F(SpriteTest, ItTakesThePicturesOwnSizeUnlessItHasOne) {
	sprite.setSprite("framed");
	EXPECT_EQ(sprite.size(), (Vec2{30, 30}));
	sprite.setSize({60, 90});
	sprite.setSprite("halves");
	EXPECT_EQ(sprite.size(), (Vec2{60, 90}));
	sprite.useNaturalSize();
	EXPECT_EQ(sprite.size(), (Vec2{30, 30}));
}

TEST_F(SpriteTest, BordersKeepTheirSizeWhenItIsStretched) {
	sprite.setSprite("framed");
	sprite.setSize({90, 300});
	EXPECT_EQ(at(-36.5f, 0), red);
	EXPECT_EQ(at(-30, 0), green);
	EXPECT_EQ(at(0, 141.5f), red);
	EXPECT_EQ(at(0, 120), green);
}

TEST_F(SpriteTest, TintFlipAndGrayChangeItsLook) {
	sprite.setSprite("halves");
	EXPECT_EQ(at(-5, 0), red);
	EXPECT_EQ(at(5, 0), blue);
	sprite.flipped = true;
	EXPECT_EQ(at(-5, 0), blue);
	sprite.setSize({90, 30}); // each of its pixels covers many
	EXPECT_EQ(at(-40, 0), blue);
	EXPECT_EQ(at(40, 0), red);
	sprite.color = Color::hex(0xFF0080);
	EXPECT_EQ(at(-5, 0), 0x000080u);
	sprite.color = {};
	sprite.gray = true;
	const std::uint32_t light = at(5, 0);
	EXPECT_EQ(light & 255, light >> 16);
	EXPECT_NEAR(double(light & 255), 76, 2);
}

TEST_F(SpriteTest, FillShowsAPartFromTheLeftFromBelowOrClockwiseFromTheTop) {
	struct Case {
		Sprite::Fill fill;
		float amount;
		Vec2 filled, empty;
	};
	for (const auto& [fill, amount, filled, empty] : {
			 Case{Sprite::Fill::Horizontal, 0.3f, {-7, 0}, {-5, 0}},
			 {Sprite::Fill::Vertical, 0.3f, {0, -7}, {0, -5}},
			 {Sprite::Fill::Radial, 0.3f, {5, 5}, {-5, 5}},
			 {Sprite::Fill::Radial, 0.8f, {-5, -5}, {-2, 5}},
			 {Sprite::Fill::Radial, 1, {-2, 5}, {-16, 0}},
			 {Sprite::Fill::Whole, 0.3f, {14, 14}, {16, 0}},
		 }) {
		sprite.setSprite("plain");
		sprite.fill = fill;
		sprite.fillAmount = amount;
		EXPECT_EQ(at(filled.x, filled.y), 0xFFFFFFu) << int(fill) << " " << amount;
		EXPECT_EQ(at(empty.x, empty.y), ground) << int(fill) << " " << amount;
	}
	sprite.fill = Sprite::Fill::Horizontal;
	sprite.fillAmount = 0;
	EXPECT_EQ(at(-14, 0), ground);
}

TEST_F(SpriteTest, AnUnknownNameShowsAStandInAndIsTold) {
	const LogCapture log;
	EXPECT_FALSE(Sprite::exists("no_such_red_button"));
	EXPECT_TRUE(Sprites::missing().empty() || Sprites::missing().back() != "no_such_red_button");
	sprite.setSprite("no_such_red_button");
	EXPECT_EQ(sprite.size(), (Vec2{64, 64}));
	const std::uint32_t color = at(0, 0);
	EXPECT_GT(color >> 16, 2 * (color & 255));
	EXPECT_EQ(Sprites::missing().back(), "no_such_red_button");
	at(0, 0);
	EXPECT_EQ(log.lines().size(), 1u);
	sprite.setSprite("");
	EXPECT_EQ(at(0, 0), ground);
}

TEST_F(SpriteTest, PicturesComeFromBytesToo) {
	const fs::path file = folder->path("bytes.png");
	Pixels(40, 20, 0xFF0000FF).save(file);
	std::ifstream stream(file, std::ios::binary);
	const std::string bytes{std::istreambuf_iterator<char>(stream), {}};
	sprite.setPixels(bytes);
	EXPECT_EQ(sprite.size(), (Vec2{40, 20}));
	EXPECT_EQ(at(0, 0), red);
	for (const std::string& garbage : {std::string(), std::string(5000, 'x'), bytes.substr(0, bytes.size() / 3)}) {
		sprite.setPixels(garbage);
		EXPECT_NE(at(0, 0), red);
		EXPECT_NE(at(0, 0), ground);
	}
}

TEST_F(SpriteTest, PicturesAreComposedFromATableOrByCode) {
	sprite.setSprite("flag");
	EXPECT_EQ(sprite.size(), (Vec2{60, 30}));
	EXPECT_EQ(at(-28, 13), red);
	EXPECT_EQ(at(15, 5), blue);
	EXPECT_EQ(at(15, 10), ground);
	sprite.setSprite("tinted_framed");
	EXPECT_EQ(at(0, 0), green);
	EXPECT_EQ(at(14, 14), 0u);
	EXPECT_FALSE(Sprite::exists("tinted_nothing"));

	Sprites::compose("made_", [](const std::string& name) -> std::optional<Sprites::Composition> {
		if (name != "made_blue") return {};
		return Sprites::Composition{{10, 10}, {{.sprite = "plain", .tint = Color::hex(0x0000FF), .scale = 0.3f}}};
	});
	sprite.setSprite("made_blue");
	EXPECT_EQ(at(0, 0), blue);
	EXPECT_FALSE(Sprite::exists("made_red"));
}

TEST_F(SpriteTest, ItIsAsSharpAsTheScreen) {
	sprite.setSprite("halves");
	screen.resize(2048, 1536);
	const Pixels large = screen.picture();
	EXPECT_EQ(large.at(1023, 768), 0xFF0000FFu);
	EXPECT_EQ(large.at(1024, 768), 0xFFFF0000u);
	EXPECT_EQ(large.at(995, 768), 0xFF0000FFu);

	// A window that is pulled larger passes many sizes. None of them stays.
	sprite.setSprite("large");
	sprite.useNaturalSize();
	const std::size_t pages = Atlas::pages().size();
	for (int height = 1200; height < 1210; ++height) {
		screen.resize(2048, height);
		screen.picture();
	}
	EXPECT_LE(Atlas::pages().size(), pages + 2);

	// Nor does a large picture grow with whoever looks at it closely, as far as no graphics device would follow.
	screen.resize(3840, 2160);
	sprite.node().setScale(8);
	screen.picture();
	for (const auto& page : Atlas::pages()) EXPECT_LE(page->pixels.width, 4096);
}

TEST_F(SpriteTest, SmallPicturesShareAPageAndGiveTheirRoomBack) {
	const std::size_t pages = Atlas::pages().size();
	for (int i = 0; i < 200; ++i) {
		const Atlas::Slot first(Pixels(300, 300)), second(Pixels(200, 300));
		EXPECT_EQ(first.page, second.page);
	}
	EXPECT_LE(Atlas::pages().size(), pages + 1);
}

} // namespace
