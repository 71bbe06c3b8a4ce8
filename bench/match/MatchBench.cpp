#include "SeenMatch.h"
#include "engine/graphics/Pixels.h"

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

// The same frame as a player sees it.
static void seenFrame(benchmark::State& state) {
	SeenMatch match;
	match.frames(100);
	for (auto _ : state) {
		match.frames(1);
		benchmark::DoNotOptimize(match.screen.picture());
	}
}
BENCHMARK(seenFrame)->Unit(benchmark::kMillisecond)->Iterations(600);
