#include "TestDatabase.h"
#include "PlayedMatch.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Screen.h"
#include "game/data/squad/FootballerCard.h"
#include "game/match/pitch/QiuchangView.h"

#include <benchmark/benchmark.h>

#include <optional>

// One frame of play, decisions and states of 22 players and the ball included, without drawing.
static void frameOfPlay(benchmark::State& state) {
	std::uint64_t seed = 1;
	std::optional<PlayedMatch> match;
	for (auto _ : state) {
		if (!match || match->isOver()) {
			state.PauseTiming();
			match.reset();
			match.emplace(seed++);
			state.ResumeTiming();
		}
		match->frame();
	}
}
BENCHMARK(frameOfPlay);

static void wholeMatch(benchmark::State& state) {
	std::uint64_t seed = 1;
	for (auto _ : state) PlayedMatch(seed++).playToEnd();
}
BENCHMARK(wholeMatch)->Unit(benchmark::kMillisecond);

static zuqiu::SideInput dressed(int group) {
	FootballerCard card;
	card.head = "head_01";
	card.hair = "hair_01";
	card.eye = "eye_01";
	card.hand = "hand_01";
	card.foot = "foot_01";
	card.sleeve = "sleeve_01";
	zuqiu::SideInput side = TestSide().input();
	for (auto& player : side.players) player.initSkin(card, group);
	return side;
}

// The same frame as a player sees it, painted without a graphics device.
static void seenFrame(benchmark::State& state) {
	const TestDatabase settings;
	engine::Stage stage;
	const engine::Screen screen(stage, {});
	auto& view = engine::Layout::create<zuqiu::QiuchangView>("Prefabs/mainView/qiuchangView");
	zuqiu::Qiuchang& pitch = *view.qiuchang;
	pitch.qiuchangView = nullptr; // it would ask for the player's team
	pitch.input.mine = dressed(1);
	pitch.input.opponent = dressed(0);
	pitch.start("build", pitch.initDataAndView());
	for (int i = 0; i < 8; ++i) stage.frame();
	pitch.gameReady();
	for (int i = 0; i < 100; ++i) stage.frame();
	for (auto _ : state) {
		stage.frame();
		benchmark::DoNotOptimize(screen.picture());
	}
}
BENCHMARK(seenFrame)->Unit(benchmark::kMillisecond)->Iterations(600);
