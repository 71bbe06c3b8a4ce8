#include "engine/core/Stage.h"
#include "engine/graphics/Canvas.h"
#include "engine/skeleton/Figure.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace {

// Counts the corners and draws nothing.
struct Blank : Canvas {
	std::size_t corners = 0;
	void triangles(const Texture*, std::span<const Vertex> vertices, std::span<const int>) override {
		corners += vertices.size();
	}
	void pushClip(Rect) override {}
	void popClip() override {}
};

// The figures of a match: 22 players, the ball and one effect, moved and drawn for one frame.
void moveFiguresOfAMatch(benchmark::State& state) {
	Stage stage;
	std::vector<Figure*> figures;
	for (int i = 0; i < 24; ++i) {
		Figure& figure = Node::create("figure").add<Figure>();
		figure.setSkeleton("qiuyuan");
		figure.setSkin("sample");
		figure.set(0, i % 2 ? "run" : "ren_jiasu_1_1_1", true);
		figures.push_back(&figure);
	}
	Blank canvas;
	for (auto _ : state) {
		stage.frame();
		for (Figure* figure : figures) figure->draw(canvas, {});
	}
	benchmark::DoNotOptimize(canvas.corners);
}
BENCHMARK(moveFiguresOfAMatch)->Unit(benchmark::kMicrosecond);

} // namespace
