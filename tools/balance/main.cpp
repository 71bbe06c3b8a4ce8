#include "engine/core/Numbers.h"
#include "engine/storage/Files.h"
#include "tools/balance/Matches.h"
#include "tools/balance/Month.h"
#include "tools/balance/Roads.h"

#include <cstring>
#include <filesystem>
#include <iostream>
#include <unistd.h>

// Plays the game by itself, to see how hard it is and how fast players progress.

namespace {

constexpr const char* usage =
	"usage: balance FIRST LAST LEVEL MATCHES QUALITY...   how matches end\n"
	"       balance month MINUTES PLAYERS                 how players get on who come every day\n"
	"       balance roads MATCHES                         what it is worth to develop footballers\n";

bool run(int count, char** arguments) {
	if (count == 4 && std::strcmp(arguments[1], "month") == 0) {
		playMonth(engine::toInt32(arguments[2]), engine::toInt32(arguments[3]));
		return true;
	}
	if (count == 3 && std::strcmp(arguments[1], "roads") == 0) {
		compareRoads(engine::toInt32(arguments[2]));
		return true;
	}
	if (count < 6) return false;
	playMatches(engine::toInt64(arguments[1]), engine::toInt64(arguments[2]), engine::toInt64(arguments[3]),
		engine::toInt32(arguments[4]), {arguments + 5, arguments + count});
	return true;
}

} // namespace

int main(int count, char** arguments) {
	const std::filesystem::path folder =
		std::filesystem::temp_directory_path() / ("touchline-balance-" + std::to_string(getpid()));
	engine::setDataFolder(folder.string());
	const bool understood = run(count, arguments);
	std::filesystem::remove_all(folder);
	if (!understood) std::cerr << usage;
	return understood ? 0 : 2;
}
