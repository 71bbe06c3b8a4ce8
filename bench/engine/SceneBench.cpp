#include "engine/core/Stage.h"
#include "engine/graphics/Canvas.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Scene.h"
#include "engine/graphics/Screen.h"
#include "engine/widgets/Label.h"
#include "engine/widgets/Sprite.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace {

constexpr float rowHeight = 90;

// A graphics device that is infinitely fast.
struct NoCanvas : Canvas {
	void triangles(const Texture*, std::span<const Vertex> vertices, std::span<const int>) override {
		benchmark::DoNotOptimize(vertices.data());
	}
	void pushClip(Rect) override {}
	void popClip() override {}
};

void addRow(Node& list, int number) {
	Node& row = Node::create("row", &list);
	row.setPosition({0, -rowHeight * float(number)});
	const auto sprite = [&](const char* name, Vec2 place, Vec2 size) {
		Node& node = Node::create(name, &row);
		node.setPosition(place);
		Sprite& sprite = node.add<Sprite>();
		sprite.setSize(size);
		sprite.setSprite(name);
	};
	sprite("panel_row", {}, {800, 84});
	sprite("head_01", {-350, 0}, {60, 60});
	sprite("star", {-250, 0}, {32, 32});
	sprite("star", {-210, 0}, {32, 32});
	sprite("yellow_btn_bg", {320, 0}, {140, 60});
	for (const float x : {-100.f, 50.f, 320.f}) {
		Node& node = Node::create("label", &row);
		node.setPosition({x, 0});
		node.add<Label>().setText("Row " + std::to_string(number));
	}
}

// One frame of a list that is being scrolled: the cost must depend on the rows on the screen, not on the whole list.
void scrolledList(benchmark::State& state) {
	Stage stage;
	Screen screen(stage, {});
	Node& panel = Node::create("panel");
	panel.add<Panel>().setSize({800, 600});
	Node& list = Node::create("list", &panel);
	list.setPosition({0, 300});
	for (int row = 0; row < state.range(0); ++row) addRow(list, row);
	NoCanvas canvas;
	float shift = 0;
	for (auto _ : state) {
		shift = shift > 500 ? 0 : shift + 7;
		list.setPosition({0, 300 + shift});
		stage.frame();
		drawScene(canvas, screen.visible());
	}
}
BENCHMARK(scrolledList)->Arg(20)->Arg(200)->Arg(2000)->Unit(benchmark::kMicrosecond);

void fiveHundredSprites(benchmark::State& state) {
	Stage stage;
	Screen screen(stage, {});
	for (int i = 0; i < 500; ++i) {
		Node& node = Node::create("sprite");
		node.setPosition({float(i % 25) * 50 - 600, float(i / 25) * 35 - 350});
		node.add<Sprite>().setSprite(i % 2 ? "star" : "close");
	}
	NoCanvas canvas;
	for (auto _ : state) {
		stage.frame();
		drawScene(canvas, screen.visible());
	}
}
BENCHMARK(fiveHundredSprites)->Unit(benchmark::kMicrosecond);

// A picture painted without a graphics device, as when the driver saves one.
void paintedPicture(benchmark::State& state) {
	Stage stage;
	Screen screen(stage, {});
	for (int row = 0; row < 8; ++row) addRow(stage.root(), row - 4);
	for (auto _ : state) benchmark::DoNotOptimize(screen.picture());
}
BENCHMARK(paintedPicture)->Unit(benchmark::kMillisecond);

} // namespace
