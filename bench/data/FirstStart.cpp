// The first start reads the script of the game's tables. It should take little longer than the sqlite3 shell does for
// the same script.
#include "engine/core/Resources.h"
#include "engine/storage/Files.h"
#include "game/data/database/DaoManager.h"

#include <benchmark/benchmark.h>

#include <cstdlib>
#include <filesystem>

namespace {

const std::string folder = (std::filesystem::temp_directory_path() / "touchline-bench").string();

void firstStart(benchmark::State& state) {
	engine::setDataFolder(folder);
	for (auto _ : state) {
		state.PauseTiming();
		std::filesystem::remove_all(folder);
		std::filesystem::create_directories(folder);
		state.ResumeTiming();
		DaoManager::initDao();
	}
}

void sqliteShell(benchmark::State& state) {
	std::filesystem::create_directories(folder);
	const std::string database = folder + "/shell.db";
	const std::string command = "sqlite3 " + database + " < " + engine::Resources::find("data/gameData");
	for (auto _ : state) {
		state.PauseTiming();
		std::filesystem::remove(database);
		state.ResumeTiming();
		if (std::system(command.c_str()) != 0) return state.SkipWithError("There is no sqlite3 shell.");
	}
}

BENCHMARK(firstStart)->Unit(benchmark::kMillisecond)->UseRealTime();
BENCHMARK(sqliteShell)->Unit(benchmark::kMillisecond)->UseRealTime();

} // namespace
