#include "TemporaryFolder.h"
#include "engine/drive/Driver.h"
#include "engine/graphics/Pixels.h"
#include "engine/graphics/Sprites.h"
#include "game/Session.h"
#include "game/app/MainController.h"
#include "game/data/config/GameDataVersionDao.h"
#include "game/data/player/UserDao.h"
#include "game/data/squad/UserFootballerDao.h"
#include "game/net/TypedResponse.h"

#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <cstdio>

// The screens of a loaded team, painted without a graphics device.

namespace {

void command(const std::string& line) {
	engine::Driver driver;
	if (const std::string answer = driver.run(line); answer != "ok") throw std::runtime_error(line + ": " + answer);
	driver.step();
}

void frame(benchmark::State& state, const std::string& view) {
	command("open " + view);
	command("step 60");
	for (auto _ : state) {
		engine::Stage::current().frame();
		benchmark::DoNotOptimize(engine::Screen::current().picture());
	}
}
BENCHMARK_CAPTURE(frame, home, "welcome")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(frame, chapterMap, "legendMatchChapter")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(frame, lineUp, "teamFormationView")->Unit(benchmark::kMillisecond);

// The longest wait for a picture in the second after a tap, with everything drawn for the first time.
void opening(benchmark::State& state, const std::string& from, const std::string& opens) {
	using Clock = std::chrono::steady_clock;
	for (auto _ : state) {
		command("open " + from);
		engine::Sprites::reload();
		double longest = 0;
		for (int frame = 0; frame < 30; ++frame) {
			const auto start = Clock::now();
			if (frame == 0)
				command(opens);
			else
				engine::Stage::current().frame();
			benchmark::DoNotOptimize(engine::Screen::current().picture());
			longest = std::max(longest, std::chrono::duration<double>(Clock::now() - start).count());
		}
		state.SetIterationTime(longest);
	}
}
BENCHMARK_CAPTURE(opening, home, "match", "open welcome")->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, login, "welcome", "open login")->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, match, "welcome", "friendly 50101 50102")->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, matches, "welcome", "open match")->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, chapterMap, "welcome", "open legendMatchChapter")
	->UseManualTime()
	->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, lineUp, "welcome", "open teamFormationView")->UseManualTime()->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, footballers, "welcome", "open footballerList")
	->UseManualTime()
	->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(opening, levelUp, "welcome", "open update")->UseManualTime()->Unit(benchmark::kMillisecond);

// An answer that changes the whole squad, until all of it is stored.
void dataChange(benchmark::State& state) {
	User user = *DaoManager::userDao->currentUser();
	const GameDataVersion versions = *DaoManager::gameDataVersionDao->getGameDataVersion(); // nothing is loaded again
	user.gameDataVersion = versions.dataVersion;
	user.rewardVersion = versions.rewardVersion;
	user.activityVersion = versions.activityVersion;
	user.newsVersion = versions.newsVersion;
	VhDataChangeResponse answer;
	answer.data = DataChangeResponseData(user);
	answer.data->update->userFootballer = DaoManager::userFootballerDao->rows();
	MainController& game = MainController::instance();
	for (auto _ : state) {
		++answer.data->user->version;
		game.start("change", answer.responseSuccess());
		while (game.isStarted("change")) engine::Stage::current().frame();
	}
}
BENCHMARK(dataChange)->Unit(benchmark::kMillisecond);

} // namespace

int main(int count, char** words) {
	benchmark::Initialize(&count, words);
	try {
		const TemporaryFolder folder;
		const Session session({{}, folder.path()});
		command("newgame");
		benchmark::RunSpecifiedBenchmarks();
	} catch (const std::exception& error) {
		std::fprintf(stderr, "%s\n", error.what());
		return 1;
	}
	return 0;
}
